import { StyleSheet, Text } from 'react-native';

import { AppConfig } from '../../../AppConfig';
import { Colors } from '../../../components/Colors';
import { ImgResource } from '../../../components/ImgResource';
import { Regular } from '../../../components/letters';
import { ServiceNotice } from '../../../components/ServiceNotice';
import { Strong } from '../../../components/Strong';

/** Which documents passengers from abroad must bring, and whom an agent may call. */
export function Reminders() {
  return (
    <ServiceNotice
      title="IMPORTANT REMINDERS"
      picture={ImgResource.get('solvano')}
      reminders={{
        title: 'Notes and Reminders',
        children: lines.map(([line, indent = 0], index) => (
          <Text key={index} style={[styles.line, { paddingLeft: 16 * indent }]}>
            {line}
          </Text>
        )),
      }}
    >
      <Strong>Dear Business Partner,</Strong>
      <>
        Please note that as per standard IATA protocol, non-citizen passengers are
        <Strong> required to present...</Strong>
      </>
    </ServiceNotice>
  );
}

const { landline, smart, globe, sun, ticketingGlobe, ticketingSmart } = AppConfig.support;

/** Each with how far it is set in. */
const lines: readonly (readonly [text: string, indent?: number])[] = [
  [
    'Please note that as per standard IATA protocol, non-citizen passengers are required to present required travel document to support their one-way journey.',
  ],
  ['You may refer to below list of sample accepted documents for your reference.'],
  ['• Proof of a return or onward journey upon entry', 1],
  ['• Travel Document to support one-way journey', 1],
  ['a. OEC', 2],
  ['b. Immigrant Visa', 2],
  ['c. Permanent Resident Card', 2],
  [
    'Passenger is responsible for obtaining all required travel documents, visas and permits, and for complying with the laws, regulations, orders, demands and travel requirements of countries of origin, destination or transit. Velmora Products and Services is not liable for any issues the passenger might encounter for non-compiance on the rlequired travel documentations.',
  ],
  [
    'For inquiries and concerns, please feel free to contact our 24/7 Customer Support at the following numbers:',
  ],
  [`• Landline: ${landline}`, 1],
  [`• Smart: ${smart}`, 1],
  [`• Globe: ${globe}`, 1],
  [`• Sun: ${sun}`, 1],
  [
    'For ticketing concerns, please feel free to contact our Ticketing Support at the following numbers (09:00 AM to 07:00 PM):',
  ],
  [`• Globe: ${ticketingGlobe}`, 1],
  [`• Smart: ${ticketingSmart}`, 1],
  ['Thank you.'],
  ['Your Travel Partner,'],
  ['Velmora Products & Services'],
];

const styles = StyleSheet.create({
  line: { alignSelf: 'stretch', marginTop: 8, ...Regular.note, lineHeight: 18, color: Colors.text9 },
});
