import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';

import { moneyText, type Amount } from '../money';
import { Colors } from './Colors';

interface TotalProps {
  charge?: Amount;
  total?: Amount;
  style?: StyleProp<ViewStyle>;
}

/** The last lines of a summary: the fee, and what leaves the wallet. It adds nothing up. */
export function Total({ charge, total, style }: TotalProps) {
  return (
    <View style={style}>
      <View style={styles.row}>
        <Text style={styles.label}>Transaction Fee</Text>
        <Text style={styles.fee}>{`PHP ${moneyText(charge || 0)}`}</Text>
      </View>
      <View style={[styles.row, styles.frame]}>
        <Text style={styles.label}>Total Amount</Text>
        <Text style={styles.total}>{`PHP ${moneyText(total || 0)}`}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingHorizontal: 14 },
  frame: {
    marginTop: 12,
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
