import { StyleSheet, Text, View } from 'react-native';

import { shown, type Carried, type Id } from '../../api/answers';
import { fullName } from '../../api/fullName';
import { Colors } from '../../components/Colors';
import { Medium } from '../../components/letters';
import { ReadOnlyField } from '../../components/ReadOnlyField';
import { SectionHeading } from '../../components/SectionHeading';
import { dayOf, type CebuanaRemittance } from './cebuana';
import type { Person } from './person';

interface CebuanaPartiesProps {
  remittance: CebuanaRemittance;
  /** the number that it was looked up by */
  reference: string;
}

/** Shows who sent a remittance through Cebuana, and to whom. */
export function CebuanaParties({ remittance, reference }: CebuanaPartiesProps) {
  const { F, Sender = {}, Beneficiary = {} } = remittance;
  return (
    <View style={styles.parties}>
      <SectionHeading title="Search Result" />
      {F && <Text style={styles.state}>{F}</Text>}
      <ReadOnlyField label="Reference Number" value={reference} />
      <View style={styles.divider} />
      <Party
        of="Sender"
        id={Sender.C_ID}
        names={[Sender.C_FN, Sender.C_MN, Sender.C_LN]}
        birthDate={Sender.C_BD}
      />
      <Party
        of="Beneficiary"
        id={Beneficiary.B_ID}
        names={[Beneficiary.B_FN, Beneficiary.B_MN, Beneficiary.B_LN]}
        birthDate={Beneficiary.B_BD}
      />
    </View>
  );
}

interface PartyProps {
  of: Person;
  id?: Id;
  names: Carried[];
  birthDate?: string;
}

function Party({ of, id, names, birthDate }: PartyProps) {
  return (
    <View>
      <SectionHeading title={`${of} Details`} />
      <ReadOnlyField label={`${of} ID`} value={shown(id)} />
      <ReadOnlyField label={`${of} Name`} value={fullName(...names)} />
      <ReadOnlyField label="Birth Date" value={dayOf(birthDate)} />
    </View>
  );
}

const styles = StyleSheet.create({
  parties: { marginTop: 24 },
  state: { marginTop: 8, ...Medium.text, textAlign: 'center', color: Colors.text7 },
  divider: { height: 1, marginVertical: 24, backgroundColor: Colors.border2 },
});
