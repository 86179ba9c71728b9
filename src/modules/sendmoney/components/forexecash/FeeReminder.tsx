import { StyleSheet, Text, View } from 'react-native';

import { Colors } from '../../../../components/Colors';
import { DetailRow } from '../../../../components/DetailRow';
import { BasicInfo } from '../../../../components/dialogs/BasicInfo';
import { pesos } from '../../../../money';
import type { CurrencyRate } from '../../requests/forex';

interface FeeReminderProps {
  visible: boolean;
  of: CurrencyRate;
  onClose: () => void;
}

/** Tells what the client will pay on top, before the amount is settled. */
export function FeeReminder({ visible, of: { currency, bands }, onClose }: FeeReminderProps) {
  return (
    <BasicInfo visible={visible} title="Important Reminder:" onClose={onClose}>
      <Text style={styles.text}>
        {`A fixed System Fee of ${currency} and applicable Remittance Fee will be charged to the Client on Top of the Transfer Amount.`}
      </Text>
      <View style={styles.bands}>
        <DetailRow label="Amount" value="Transaction Fee" />
        {bands.map(({ start_amount, end_amount, service_charge }, index) => (
          <DetailRow
            key={index}
            label={` ${pesos(start_amount)} - ${pesos(end_amount)} `}
            value={` ${pesos(service_charge)}`}
          />
        ))}
      </View>
    </BasicInfo>
  );
}

const styles = StyleSheet.create({
  text: {
    marginTop: 20,
    fontFamily: 'Poppins',
    fontSize: 14,
    lineHeight: 21,
    textAlign: 'center',
    color: Colors.text11,
  },
  bands: { alignSelf: 'stretch', marginVertical: 20 },
});
