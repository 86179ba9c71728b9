import { combineReducers } from '@reduxjs/toolkit';
import { number } from 'valibot';

import { listOf, named } from '../../api/answers';
import { keeping, on, slotsOf, type DataAction } from '../../store/reducers';
import { startedPayment, type StartedPayment } from './payments';
import { requests } from './requests';
import { isPending, type HotelTransaction, type Payable } from './records';
import { CREDIT_CARD_PAYMENT, MESSAGES_READ, TRANSACTION_HISTORY } from './types';

/**
 * The card payments that were started for each booking, until the history tells that it is confirmed: whoever has paid
 * must never be asked to pay again, not even after a restart or a logout.
 */
const payments = on<Record<string, StartedPayment[]>>(
  {},
  {
    [CREDIT_CARD_PAYMENT.success](
      known,
      { data }: DataAction<StartedPayment & Pick<Payable, 'transaction_no'>>,
    ) {
      if (!data) return known;
      const { transaction_no, ...payment } = data;
      return { ...known, [transaction_no]: [...(known[transaction_no] ?? []), payment] };
    },
    [TRANSACTION_HISTORY.success]: (known, { data }: DataAction<{ data: HotelTransaction[] }>) => {
      const ended = data?.data
        .filter((booking) => !isPending(booking))
        .map((booking) => String(booking.transaction_no));
      return Object.fromEntries(Object.entries(known).filter(([number]) => !ended?.includes(number)));
    },
  },
);

/** The newest message that was read of each conversation. Its time is enough: the database files messages by it. */
const read = on<number[]>([], {
  [MESSAGES_READ]: (known, { data: times = [] }: DataAction<number[]>) => [
    ...known.filter((time) => !times.includes(time)),
    ...times.slice(-1),
  ],
});

export const hotel = keeping(combineReducers({ ...slotsOf(requests), payments, read }), {
  saved: { payments: named(listOf(startedPayment)), read: listOf(number()) },
  forMember: ['read'],
  forAll: ['payments'],
});
