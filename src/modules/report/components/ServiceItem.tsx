import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { StyleSheet, Text, View } from 'react-native';

import { inRow } from '../../../components/boxes';
import { Colors } from '../../../components/Colors';
import { Bold, Medium, Regular } from '../../../components/letters';
import { useAgo } from '../../../components/useAgo';
import { centavos } from '../../../money';
import { Pressable } from '../../../platform/Pressable';
import { sentenceCase } from '../../../sentenceCase';
import { totalOf } from '../entry';
import type { ReportEntry } from '../requests';

const ROW_HEIGHT = 76;

interface ServiceItemProps {
  item: ReportEntry;
  currency: string;
  onPress: () => void;
}

/** One past transaction. */
export function ServiceItem({ item, currency, onPress }: ServiceItemProps) {
  const isReceipt = balanceChange(item) > 0;
  const ago = useAgo(item.createdAt);
  return (
    <Pressable
      role="button"
      android_ripple={{ color: Colors.bg13 }}
      tint={Colors.bg3}
      style={styles.row}
      onPress={onPress}
    >
      <View style={[styles.badge, isReceipt && styles.receipt]}>
        <MaterialIcons
          name={isReceipt ? 'south-west' : 'north-east'}
          size={20}
          color={isReceipt ? Colors.green01 : Colors.colorPrimary}
        />
      </View>
      <View style={styles.lines}>
        <View style={styles.line}>
          <Text style={styles.type} numberOfLines={1}>
            {getTransType(item)}
          </Text>
          <Text style={styles.time}>{ago}</Text>
        </View>
        <View style={styles.line}>
          <Text style={styles.number} numberOfLines={1}>
            {item.trackingNumber}
          </Text>
          <Text style={[styles.total, isReceipt && styles.received]}>{`${currency} ${totalOf(item)}`}</Text>
        </View>
      </View>
    </Pressable>
  );
}

/** A transfer between members reads by its direction, any other kind as the server names it. */
function getTransType(item: ReportEntry) {
  const change = balanceChange(item);
  if (item.transType === 'vudev to vudev' && change) return change < 0 ? 'Send money' : 'Receive money';
  return sentenceCase(item.transType);
}

/** NaN where a balance is missing. */
const balanceChange = ({ balanceBefore, balanceAfter }: ReportEntry) =>
  balanceBefore && balanceAfter ? centavos(balanceAfter) - centavos(balanceBefore) : NaN;

const styles = StyleSheet.create({
  row: {
    minHeight: ROW_HEIGHT,
    ...inRow,
    gap: 14,
    paddingVertical: 10,
    paddingHorizontal: 20,
    borderBottomWidth: 1,
    borderBottomColor: Colors.border2,
  },
  badge: { padding: 10, borderRadius: 14, backgroundColor: Colors.colorPrimary2 },
  receipt: { backgroundColor: '#E3F6F1' },
  lines: { flex: 1, gap: 2 },
  // What doesn't fit beside a number stands below it: half a number finds no transaction.
  line: { ...inRow, flexWrap: 'wrap', columnGap: 12 },
  type: { flexShrink: 1, ...Bold.text, color: Colors.text12 },
  time: { marginLeft: 'auto', ...Regular.note, color: Colors.text13 },
  number: { flexShrink: 1, ...Regular.note, color: Colors.text9 },
  total: { marginLeft: 'auto', ...Medium.text, color: Colors.text12 },
  received: { color: Colors.green01 },
});
