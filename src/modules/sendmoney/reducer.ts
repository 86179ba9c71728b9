import { combineReducers } from '@reduxjs/toolkit';

import { rows, text } from '../../api/answers';
import { keptAnswer } from '../../api/transports';
import { countryRows } from '../../flows/clients/countries';
import { keeping, on, slotsOf, type DataAction } from '../../store/reducers';
import { fundReducer } from '../../store/wallets';
import { BILLS_TRANSACTION } from '../billspayment/types';
import { requests } from './requests';
import { currencyRows } from './requests/cebuana';
import { forexRateRows } from './requests/transfers';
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
    saved: {
      recentSend: rows({ receiverRegcode: text }),
      recentgcash: rows({ first_field: text }),
      FetchWesternCountryResponse: { data: keptAnswer(countryRows) },
      CurrencyCebuanaResponse: { data: keptAnswer(currencyRows) },
      FetchForexRatesResponse: { data: keptAnswer(forexRateRows) },
    },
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
