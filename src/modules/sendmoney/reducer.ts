import { combineReducers } from '@reduxjs/toolkit';

import { keeping, on, slotsOf, type DataAction } from '../../store/reducers';
import { fundReducer } from '../../store/wallets';
import { BILLS_TRANSACTION } from '../billspayment/types';
import { requests } from './requests';
import { RESET_ERROR, SEND_GCASH, SEND_MONEY } from './types';

export const sendmoney = keeping(
  combineReducers({
    ...slotsOf(requests),
    VelmoraPayToMayaSubmitResponse: requests.WesternUnionSubmitId.reducer,
    fund: fundReducer(RESET_ERROR, BILLS_TRANSACTION.success, SEND_MONEY.success),
    recentSend: recents(SEND_MONEY.success, 'receiverRegcode', ({ receiverRegcode }) => ({
      receiverRegcode,
    })),
    recentgcash: recents(SEND_GCASH.success, 'first_field', ({ first_field }) => ({ first_field })),
  }),
  {
    saved: [
      'recentSend',
      'recentgcash',
      'FetchWesternCountryResponse.data',
      'CurrencyCebuanaResponse.data',
      'FetchForexRatesResponse.data',
    ],
    forMember: ['recentSend', 'recentgcash'],
  },
);

/** Those that the member sent to, newest first, each once, by their codes or numbers alone. */
function recents<Key extends string>(
  success: string,
  key: Key,
  keep: (sent: Record<Key, string>) => Record<Key, string>,
) {
  return on<Record<Key, string>[]>([], {
    [success]: (list, { data }: DataAction<Record<Key, string>>) =>
      data ? [keep(data), ...list.filter((record) => record[key] !== data[key])] : list,
  });
}
