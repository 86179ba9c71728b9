import { combineReducers } from '@reduxjs/toolkit';

import { on, outliving, saved, slotsOf, type DataAction } from '../../store/reducers';
import { requests } from './requests';
import type { ConfirmedStay, StartedPayment } from './requests/bookings';
import { CREDIT_CARD_PAYMENT, TRANSACTION_CHANGE_STATUS } from './types';

/**
 * The card payments whose bookings aren't confirmed yet, by the bookings' numbers: whoever has paid must never be
 * asked to pay again, not even after a restart or a logout.
 */
const payments = on<Record<string, string>>(
  {},
  {
    [CREDIT_CARD_PAYMENT.success]: (known, { data }: DataAction<StartedPayment>) =>
      data ? { ...known, [data.transaction_no]: data.id } : known,
    [TRANSACTION_CHANGE_STATUS.success]: (known, { data }: DataAction<ConfirmedStay>) =>
      Object.fromEntries(Object.entries(known).filter(([number]) => number !== data?.transaction_no)),
  },
);

export const hotel = saved(
  outliving(combineReducers({ ...slotsOf(requests), payments }), 'payments'),
  'payments',
);
