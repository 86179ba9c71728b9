import { StyleSheet, Text } from 'react-native';

import { Colors } from '../../../../components/Colors';
import { Medium } from '../../../../components/letters';
import { RecordCard } from '../../../../components/RecordCard';
import { dayText } from '../../../../manila';
import { moneyText } from '../../../../money';
import { Pressable } from '../../../../platform/Pressable';
import { isPending, type HotelTransaction } from '../../records';
import { navigate } from '../../routes';

export function HistoryItem({ item }: { item: HotelTransaction }) {
  const { price } = item;
  const payable = isPending(item) && price !== undefined ? { ...item, price } : undefined;
  return (
    <Pressable
      role={payable && 'button'}
      aria-label={payable && `Pay ${payable.transaction_no}`}
      disabled={!payable}
      dim={0.8}
      onPress={() => payable && navigate('HistoryCreditCard', { item: payable })}
    >
      <RecordCard
        isNumber
        title={String(item.transaction_no)}
        badge={<Text style={[styles.status, isPending(item) && styles.pending]}>{item.status}</Text>}
        rows={[
          ['Property Name', item.property_details?.property_name],
          ['Number of Occupants', String((item.adult ?? 0) + (item.children ?? 0))],
          ['Price', price === undefined ? '' : moneyText(price)],
          ['Check-In', dayText(item.datetime_from)],
          ['Check-Out', dayText(item.datetime_to)],
          ['Special Instruction', item.special_instruction],
        ]}
      >
        {payable && <Text style={styles.pay}>Pay</Text>}
      </RecordCard>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  status: { ...Medium.note, color: Colors.green02 },
  pending: { color: Colors.colorPrimary },
  pay: {
    marginTop: 10,
    paddingVertical: 10,
    borderRadius: 12,
    overflow: 'hidden',
    ...Medium.text,
    textAlign: 'center',
    color: Colors.colorPrimary,
    backgroundColor: Colors.colorPrimary2,
  },
});
