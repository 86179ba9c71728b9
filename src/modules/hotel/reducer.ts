import { combineReducers } from '@reduxjs/toolkit';

import { on, outliving, saved, slotsOf, type DataAction } from '../../store/reducers';
import { requests } from './requests';
import { isPending, type HotelTransaction } from './records';
import type { StartedPayment } from './requests/bookings';
import { CREDIT_CARD_PAYMENT, TRANSACTION_HISTORY } from './types';

/**
 * The card payments that were started for each booking, until the history tells that it is confirmed: whoever has paid
 * must never be asked to pay again, not even after a restart or a logout.
 */
const payments = on<Record<string, string[]>>(
  {},
  {
    [CREDIT_CARD_PAYMENT.success]: (known, { data }: DataAction<StartedPayment>) =>
      data ? { ...known, [data.transaction_no]: [...(known[data.transaction_no] ?? []), data.id] } : known,
    [TRANSACTION_HISTORY.success]: (known, { data }: DataAction<{ data: HotelTransaction[] }>) => {
      const ended = data?.data
        .filter((booking) => !isPending(booking))
        .map((booking) => booking.transaction_no);
      return Object.fromEntries(Object.entries(known).filter(([number]) => !ended?.includes(number)));
    },
  },
);

export const hotel = saved(
  outliving(combineReducers({ ...slotsOf(requests), payments }), 'payments'),
  'payments',
);
