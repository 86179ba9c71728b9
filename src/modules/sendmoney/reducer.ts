import { combineReducers } from '@reduxjs/toolkit';

import { rows, text, words } from '../../api/answers';
import { keptAnswer } from '../../api/transports';
import { countryRows } from '../../flows/clients/countries';
import { keeping, on, slotsOf, type DataAction } from '../../store/reducers';
import { fundReducer } from '../../store/wallets';
import { BILLS_TRANSACTION } from '../billspayment/types';
import { eWallets, type RecentAccount, type SentToMember } from './records/transfers';
import { requests } from './requests';
import { currencyRows } from './requests/cebuana';
import { forexRateRows } from './requests/transfers';
import { RESET_ERROR, SEND_GCASH, SEND_MONEY } from './types';

export const sendmoney = keeping(
  combineReducers({
    ...slotsOf(requests),
    VelmoraPayToMayaSubmitResponse: requests.WesternUnionSubmitId.reducer,
    fund: fundReducer(RESET_ERROR, BILLS_TRANSACTION.success, SEND_MONEY.success),
    recentSend: recents(
      SEND_MONEY.success,
      'receiverRegcode',
      ({ regcode, receiverRegcode }: Pick<SentToMember, 'regcode' | 'receiverRegcode'>) => ({
        regcode,
        receiverRegcode,
      }),
    ),
    recentgcash: recents(
      SEND_GCASH.success,
      eWallets.GCASH.number,
      ({ regcode, first_field, second_field }: RecentAccount) => ({
        regcode,
        first_field,
        second_field,
      }),
    ),
  }),
  {
    saved: {
      recentSend: rows({ regcode: text, receiverRegcode: text }),
      recentgcash: rows({ regcode: text, first_field: text, second_field: words }),
      FetchWesternCountryResponse: { data: keptAnswer(countryRows) },
      CurrencyCebuanaResponse: { data: keptAnswer(currencyRows) },
      FetchForexRatesResponse: { data: keptAnswer(forexRateRows) },
    },
    forAll: ['recentSend', 'recentgcash'],
  },
);

/** Those that each member sent to, newest first, each once, by what a form asks of them alone. */
function recents<Key extends string, Kept extends Record<Key | 'regcode', string>>(
  success: string,
  key: Key,
  keep: (sent: Kept) => Kept,
) {
  return on<Kept[]>([], {
    [success]: (list, { data }: DataAction<Kept>) => {
      const isOther = (record: Kept) => record.regcode !== data?.regcode || record[key] !== data[key];
      return data ? [keep(data), ...list.filter(isOther)] : list;
    },
  });
}
