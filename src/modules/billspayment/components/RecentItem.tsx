import { StyleSheet, Text, View } from 'react-native';

import { inRow } from '../../../components/boxes';
import { Colors } from '../../../components/Colors';
import { Bold, Regular } from '../../../components/letters';
import { manila } from '../../../manila';
import { pesos } from '../../../money';
import { sentenceCase } from '../../../sentenceCase';
import type { RecentPayment } from '../bill';

/** One past payment, without its fee. */
export function RecentItem({
  item: { billerGroup = '', billerDesc = '', amount, createdAt },
}: {
  item: RecentPayment;
}) {
  return (
    <View style={styles.row}>
      <View style={styles.line}>
        <Text style={[styles.small, styles.cut]} numberOfLines={1}>
          {sentenceCase(billerGroup)}
        </Text>
        <Text style={styles.small}>{manila(createdAt).format('MMM DD, YYYY')}</Text>
      </View>
      <View style={styles.line}>
        <Text style={[styles.name, styles.cut]} numberOfLines={1}>
          {sentenceCase(billerDesc)}
        </Text>
        <Text style={styles.amount}>{pesos(amount)}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 70,
    justifyContent: 'center',
    gap: 4,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderColor: Colors.border2,
    borderRadius: 14,
  },
  line: { ...inRow, justifyContent: 'space-between', gap: 12 },
  small: { flexShrink: 0, ...Regular.note, color: Colors.text13 },
  name: { ...Bold.text, color: Colors.text12 },
  // Long names make way for the date and the amount.
  cut: { flexShrink: 1 },
  amount: { flexShrink: 0, ...Bold.text, color: Colors.colorPrimary },
});
