import { StyleSheet, Text, View } from 'react-native';

import { Colors } from '../../../../components/Colors';
import { BasicInfo } from '../../../../components/dialogs/BasicInfo';
import { DialogText } from '../../../../components/dialogs/DialogText';
import { Medium, Regular } from '../../../../components/letters';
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
      <DialogText>
        {`A fixed System Fee of ${currency} and applicable Remittance Fee will be charged to the Client on Top of the Transfer Amount.`}
      </DialogText>
      <View style={styles.bands}>
        <Band amount="Amount" fee="Transaction Fee" />
        {bands.map(({ start_amount, end_amount, service_charge }, index) => (
          <Band
            key={index}
            amount={`${pesos(start_amount)} - ${pesos(end_amount)}`}
            fee={pesos(service_charge)}
          />
        ))}
      </View>
    </BasicInfo>
  );
}

function Band({ amount, fee }: { amount: string; fee: string }) {
  return (
    <View style={styles.band}>
      <Text style={styles.amount}>{amount}</Text>
      <Text style={styles.fee}>{fee}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  bands: { alignSelf: 'stretch', gap: 8, marginVertical: 20 },
  // A fee that doesn't fit beside its amounts stands under them.
  band: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12 },
  amount: { ...Regular.note, color: Colors.text9 },
  fee: { marginLeft: 'auto', ...Medium.note, color: Colors.text12 },
});
