import { StyleSheet, Text } from 'react-native';

import { shown } from '../../../api/answers';
import { Colors } from '../../../components/Colors';
import { Medium } from '../../../components/letters';
import { RecordLines } from '../../../components/RecordLines';
import { moneyText } from '../../../money';
import { nameIn, timesIn } from '../bookingStrings';
import type { Market } from '../Market';
import type { BookingTransaction } from '../records';

interface TicketItemProps {
  item: BookingTransaction;
  tickets: Market['tickets'];
}

/** A booking, as far as its texts tell. */
export function TicketItem({ item, tickets }: TicketItemProps) {
  const look = tickets.lookOf(item.BS);
  const number = shown(item.tn) || '---';
  return (
    <RecordLines
      title={number}
      badge={
        look && (
          <Text style={[styles.badge, { backgroundColor: look.fill, borderColor: look.border }]}>
            {look.text}
          </Text>
        )
      }
      rows={[
        ['PNR #', item.PNR || '---'],
        ['Transaction Number', number],
        ['Passenger Name', nameIn(item.passenger)],
        ['Provider', item.provider || '---'],
        ...tickets.timeRows(timesIn(item.onward)),
        ['Total Fee', item.totalFee === undefined ? '---' : `P ${moneyText(item.totalFee)}`],
      ]}
    />
  );
}

const styles = StyleSheet.create({
  badge: {
    minHeight: 22,
    paddingVertical: 2,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderStyle: 'dotted',
    borderRadius: 6,
    ...Medium.note,
    color: Colors.text12,
  },
});
