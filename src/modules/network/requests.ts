import { maybe, text } from '../../api/answers';
import { signedWithPair, signedWithPassword, type Signer } from '../../api/signature';
import { namedAction } from '../../api/transports';
import { centavos } from '../../money';
import { showAlert } from '../../platform/alert';
import { deviceId } from '../../platform/device';
import { request } from '../../store/request';
import { makeUseActions } from '../../store/useActions';
import { readGenealogy } from './genealogy';
import { reports } from './requests/reports';
import { inProgress, RESET_ERROR, RESET_ERROR_TRANS } from './types';

/** What a member turns into money. */
export interface Conversion {
  amount: string;
  /** 1 makes network income e-cash, 3 makes MLM income a cheque */
  payout_type: 1 | 3;
}

/** The same for everybody. */
const trackno = 'FQLPXDN48843204426489716';

export const requests = {
  ...reports,

  FetchRetailCodes: request({
    types: inProgress('FETCH_RETAIL_CODES'),
    slot: 'RetailCodes',
    startsFresh: true,
    errorResets: [RESET_ERROR],
    fields: ({ regcode, session }: Signer) => ({
      regcode,
      session,
      trackno,
      dev_id: deviceId(),
      actionId: 'qrx_buycodes/new_buycodes_regcode_listing',
      ...signedWithPair({ regcode, session }),
    }),
    via: namedAction({}),
  }),
  ShareCodeViaEmail: request({
    types: inProgress('SHARE_RETAIL_CODE'),
    slot: 'ShareRetailCodes',
    startsFresh: true,
    resets: [RESET_ERROR],
    fields: ({ regcode, session }: Signer, email: string) => ({
      session,
      regcode,
      email,
      trackno,
      dev_id: deviceId(),
      actionId: 'qrx_buycodes/share_retailer_regcode',
      ...signedWithPair({ regcode, session }),
    }),
    via: namedAction({}),
  }),

  FetchNetworkIncome: request({
    types: inProgress('FETCH_NETWORK_INCOME'),
    slot: 'FetchNetworkIncomeResponse',
    resets: [RESET_ERROR],
    fields: ({ regcode }: Signer) => ({
      actionId: 'qrx_network_service/network_income',
      regcode,
      dev_id: deviceId(),
    }),
    via: namedAction({ availablebalance: maybe(text), cPoints: maybe(text), availablegc: maybe(text) }),
    keep: ({ data }) => data,
  }),
  FetchNetworkMLMIncome: request({
    types: inProgress('FETCH_NETWORKMLM_INCOME'),
    slot: 'FetchNetworkMlmIncomeResponse',
    resets: [RESET_ERROR],
    fields: ({ regcode }: Signer) => ({
      actionId: 'qrx_network_service/network_MLM_income',
      regcode,
      dev_id: deviceId(),
    }),
    via: namedAction({ avalaible_MLM_fund: maybe(text), current_MLM_fund: maybe(text) }),
    keep: ({ data }) => data,
  }),
  NetworkIncomeConvert: request({
    types: inProgress('NETWORK_INCOME_CONVERT'),
    slot: 'NetworkIncomeConvertResponse',
    resets: [RESET_ERROR_TRANS],
    fields: ({ amount, payout_type }: Conversion, transpass: string, signer: Signer) => ({
      actionId: 'qrx_network_service/network_income_convert',
      regcode: signer.regcode,
      dev_id: deviceId(),
      transpass,
      amount,
      payout_type,
      claimant: '',
      ...signedWithPassword(signer, transpass),
    }),
    via: namedAction({}),
    keep: ({ data }) => data.M,
    deed: ({ amount, payout_type }) => [payout_type, centavos(amount)],
    done: (message) => showAlert('Success!', message ?? 'Your income was converted.'),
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

  GenealogyList: request({
    types: inProgress('FETCH_GENEALOGY'),
    slot: 'FetchGenealogyResponse',
    startsFresh: true,
    resets: [RESET_ERROR_TRANS],
    fields: (regcode: string) => ({
      dev_id: deviceId(),
      actionId: 'qrx_registration_service/generate_geneology',
      regcode,
    }),
    via: namedAction({ M: text }),
    keep: ({ data }) => readGenealogy(data.M),
  }),
};

export const useActions = makeUseActions({
  ...requests,
  resetError: () => ({ type: RESET_ERROR }),
  RESET_ERROR_TRANS: () => ({ type: RESET_ERROR_TRANS }),
});
