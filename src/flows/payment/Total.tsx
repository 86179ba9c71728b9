import { StyleSheet, Text, View } from 'react-native';

import { inRow } from '../../components/boxes';
import { Colors } from '../../components/Colors';
import { Bold, Medium, Regular } from '../../components/letters';

export interface TotalProps {
  /** what the service charges, as each fee is named */
  fees?: readonly (readonly [label: string, text: string])[];
  /** what leaves the wallet, or reaches it */
  total: string;
}

/** Stands right above the button that pays. It adds nothing up: the server's figures count. */
export function Total({ fees = [], total }: TotalProps) {
  return (
    <View style={styles.box}>
      {fees.map(([label, text]) => (
        <View key={label} style={styles.row}>
          <Text style={styles.label}>{label}</Text>
          <Text style={styles.fee}>{text}</Text>
        </View>
      ))}
      <View style={styles.row}>
        <Text style={styles.label}>Total Amount</Text>
        <Text style={styles.total}>{total}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { marginBottom: 12 },
  // What doesn't fit beside its label stands under it.
  row: { ...inRow, flexWrap: 'wrap', columnGap: 12 },
  label: { ...Regular.text, lineHeight: 22, color: Colors.text9 },
  fee: { marginLeft: 'auto', ...Medium.text, lineHeight: 22, color: Colors.text12 },
  total: {
    maxWidth: '100%',
    marginLeft: 'auto',
    ...Bold.total,
    lineHeight: 32,
    textAlign: 'right',
    color: Colors.text12,
  },
});
