import { combineReducers } from '@reduxjs/toolkit';

import { rows, text, words } from '../../api/answers';
import { keptAnswer } from '../../api/transports';
import { countryRows } from '../../flows/clients/countries';
import { keeping, on, slotsOf, type DataAction } from '../../store/reducers';
import { fundReducer } from '../../store/wallets';
import { BILLS_TRANSACTION } from '../billspayment/types';
import { requests } from './requests';
import { currencyRows } from './requests/cebuana';
import { forexRateRows, type SentCharged } from './requests/transfers';
import { RESET_ERROR, SEND_GCASH, SEND_MONEY } from './types';

type GcashAccount = Pick<SentCharged, 'first_field' | 'second_field'>;

export const sendmoney = keeping(
  combineReducers({
    ...slotsOf(requests),
    VelmoraPayToMayaSubmitResponse: requests.WesternUnionSubmitId.reducer,
    fund: fundReducer(RESET_ERROR, BILLS_TRANSACTION.success, SEND_MONEY.success),
    recentSend: recents(SEND_MONEY.success, 'receiverRegcode', ({ receiverRegcode }) => ({
      receiverRegcode,
    })),
    recentgcash: recents(
      SEND_GCASH.success,
      'first_field',
      ({ first_field, second_field }: GcashAccount) => ({
        first_field,
        second_field,
      }),
    ),
  }),
  {
    saved: {
      recentSend: rows({ receiverRegcode: text }),
      recentgcash: rows({ first_field: text, second_field: words }),
      FetchWesternCountryResponse: { data: keptAnswer(countryRows) },
      CurrencyCebuanaResponse: { data: keptAnswer(currencyRows) },
      FetchForexRatesResponse: { data: keptAnswer(forexRateRows) },
    },
    forMember: ['recentSend', 'recentgcash'],
  },
);

/** Those that the member sent to, newest first, each once, by what a form asks of them alone. */
function recents<Key extends string, Kept extends Record<Key, string>>(
  success: string,
  key: Key,
  keep: (sent: Kept) => Kept,
) {
  return on<Kept[]>([], {
    [success]: (list, { data }: DataAction<Kept>) =>
      data ? [keep(data), ...list.filter((record) => record[key] !== data[key])] : list,
  });
}
