import { StyleSheet, Text, View } from 'react-native';

import { Colors } from '../../components/Colors';

interface TotalProps {
  /** what the service charges, as each fee is named */
  fees: readonly (readonly [label: string, text: string])[];
  /** what leaves the wallet */
  total: string;
}

/** The last lines of a summary. It adds nothing up: the server's figures count. */
export function Total({ fees, total }: TotalProps) {
  return (
    <View style={styles.box}>
      {fees.map(([label, text]) => (
        <View key={label} style={styles.row}>
          <Text style={styles.label}>{label}</Text>
          <Text style={styles.fee}>{text}</Text>
        </View>
      ))}
      <View style={[styles.row, styles.frame]}>
        <Text style={styles.label}>Total Amount</Text>
        <Text style={styles.total}>{total}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { marginTop: 28, gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingHorizontal: 14 },
  frame: {
    paddingVertical: 14,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: Colors.colorPrimary,
    borderRadius: 10,
  },
  label: { fontFamily: 'Poppins', fontSize: 14, color: Colors.text9 },
  fee: { fontFamily: 'Poppins-Medium', fontSize: 14, color: Colors.text12 },
  total: { fontFamily: 'Poppins-Bold', fontSize: 17, color: Colors.text12 },
});
