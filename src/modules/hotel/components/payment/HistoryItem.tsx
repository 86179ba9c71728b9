import { StyleSheet, Text } from 'react-native';

import { Colors } from '../../../../components/Colors';
import { RecordCard } from '../../../../components/RecordCard';
import { manila } from '../../../../manila';
import { moneyText } from '../../../../money';
import { Pressable } from '../../../../platform/Pressable';
import { isPending, type HotelTransaction } from '../../records';
import { navigate } from '../../routes';

export function HistoryItem({ item }: { item: HotelTransaction }) {
  const isUnpaid = isPending(item);
  return (
    <Pressable
      role={isUnpaid ? 'button' : undefined}
      aria-label={isUnpaid ? `Pay ${item.transaction_no}` : undefined}
      disabled={!isUnpaid}
      style={({ pressed }) => pressed && styles.pressed}
      onPress={() => navigate('HistoryCreditCard', { item })}
    >
      <RecordCard
        title={item.transaction_no}
        badge={<Text style={[styles.status, isUnpaid && styles.pending]}>{item.status}</Text>}
        rows={[
          ['Property Name', item.property_details?.property_name],
          ['Number of Occupants', String((item.adult ?? 0) + (item.children ?? 0))],
          ['Price', moneyText(item.price)],
          ['Check-In', day(item.datetime_from)],
          ['Check-Out', day(item.datetime_to)],
          ['Special Instruction', item.special_instruction],
        ]}
      />
    </Pressable>
  );
}

const day = (date?: string) => date && manila(date).format('MMM DD, YYYY');

const styles = StyleSheet.create({
  pressed: { opacity: 0.8 },
  status: { fontFamily: 'Poppins-Medium', fontSize: 12, color: '#27AE60' },
  pending: { color: Colors.colorPrimary },
});
