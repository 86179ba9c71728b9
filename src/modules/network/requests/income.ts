import { maybe, text } from '../../../api/answers';
import { signedWithPassword } from '../../../api/signature';
import { namedAction } from '../../../api/transports';
import { pesos } from '../../../money';
import { holdAlert } from '../../../platform/alert';
import { request } from '../../../store/request';
import { inProgress, RESET_ERROR, RESET_ERROR_TRANS } from '../types';
import { usual } from './reports';

/** What a member turns into money. */
interface Conversion {
  amount: string;
  /** 1 makes network income e-cash, 3 makes MLM income a cheque */
  payout_type: 1 | 3;
}

export const income = {
  FetchNetworkIncome: request({
    types: inProgress('FETCH_NETWORK_INCOME'),
    slot: 'FetchNetworkIncomeResponse',
    resets: [RESET_ERROR],
    fields: () => usual('qrx_network_service/network_income'),
    via: namedAction({ availablebalance: maybe(text), cPoints: maybe(text), availablegc: maybe(text) }),
    keep: ({ data }) => data,
  }),

  FetchNetworkMLMIncome: request({
    types: inProgress('FETCH_NETWORKMLM_INCOME'),
    slot: 'FetchNetworkMlmIncomeResponse',
    resets: [RESET_ERROR],
    fields: () => usual('qrx_network_service/network_MLM_income'),
    via: namedAction({ avalaible_MLM_fund: maybe(text), current_MLM_fund: maybe(text) }),
    keep: ({ data }) => data,
  }),

  NetworkIncomeConvert: request({
    types: inProgress('NETWORK_INCOME_CONVERT'),
    slot: 'NetworkIncomeConvertResponse',
    resets: [RESET_ERROR_TRANS],
    fields: ({ amount, payout_type }: Conversion, transpass: string) => ({
      ...usual('qrx_network_service/network_income_convert'),
      transpass,
      amount,
      payout_type,
      claimant: '',
      ...signedWithPassword(transpass),
    }),
    via: namedAction({}),
    keep: ({ data }) => data.M,
    deed: ({ amount, payout_type }) => ({
      service: payout_type === 1 ? 'Network Income' : 'MLM Income',
      sum: pesos(amount),
    }),
    done: (message) => holdAlert('Success!', message ?? 'Your income was converted.'),
    unclear: {
      message:
        'We could not confirm whether your income was converted. ' +
        'Please look into your payout history before you convert it again.',
      look: {
        label: 'View Payout History',
        route: ['NetworkNavigator', { screen: 'MyPointsItem', params: { type: 2 } }],
      },
    },
  }),
};
