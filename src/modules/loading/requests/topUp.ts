import {
  type Answered,
  type Entries,
  id,
  maybe,
  record,
  rows,
  shown,
  text,
  trackingNumber,
} from '../../../api/answers';
import { asked } from '../../../api/asked';
import { signedWithPassword, signer } from '../../../api/signature';
import { namedAction } from '../../../api/transports';
import { deviceId, ipAddress } from '../../../platform/device';
import { request } from '../../../store/request';
import { operator, topUpPlan, type Destination, type Operator, type TopUp } from '../plans';
import { to } from '../routes';
import * as types from '../types';

const country = {
  CountryName: text,
  /** the dialling code */
  Prefix: text,
  CountryIso: id,
};

export type Country = Answered<typeof country>;

const items = <Item extends Entries>(item: Item) => ({ D: maybe(record({ Items: rows(item) })) });

export const countryItems = items(country);

/** The top-up of any mobile phone abroad. */
export const topUp = {
  DingFetchCountries: request({
    types: types.DING_FETCH_COUNTRY,
    slot: 'DingFetchCountriesResponse',
    fields: () => ({
      ...asked('qrx_buyload_api/ding_get_countries'),
    }),
    via: namedAction(countryItems),
  }),

  DingFetchProviders: request({
    types: types.DING_FETCH_PROVIDERS,
    slot: 'DingFetchProvidersResponse',
    fields: ({ flag, provider, number }: Destination) => ({
      actionId: 'qrx_buyload_api/ding_get_providers',
      countryiso: flag,
      phone_number: provider + number,
      dev_id: deviceId(),
      regcode: signer().regcode,
    }),
    via: namedAction(items(operator)),
  }),

  DingFetchPlanCodes: request({
    types: types.DING_FETCH_PLAN_CODES,
    slot: 'DingFetchPlanCodesResponse',
    fields: ({ ProviderCode }: Operator) => ({
      actionId: 'qrx_buyload_api/ding_get_plan_codes',
      provider_code: ProviderCode,
      dev_id: deviceId(),
      regcode: signer().regcode,
    }),
    via: namedAction(items(topUpPlan)),
  }),

  DingFinalTransaction: request({
    types: types.DING_FINAL_TRANSACTION,
    slot: 'DingFinalTransactionResponse',
    errorResets: [types.RESET_ERROR],
    fields: async ({ plancode, provider, number, ...order }: TopUp, transpass: string) => ({
      actionId: 'qrx_buyload_api/ding_send',
      category: 'E-Loads',
      operator: order.operator.Name,
      plancode: plancode.DefaultDisplayText,
      skucode: plancode.SkuCode,
      wallet_currency: plancode.Maximum.SendCurrencyIso,
      load_amount: plancode.Maximum.ReceiveValue,
      converted_amount: plancode.Maximum.SendValue,
      discounted_amount: plancode.Maximum.SendValue,
      debited_amount: plancode.Maximum.SendValue,
      mobile_no: provider + number,
      transpass,
      dev_id: deviceId(),
      regcode: signer().regcode,
      ...signedWithPassword(transpass),
      ip_address: await ipAddress(),
    }),
    via: namedAction({ TN: trackingNumber, TI: trackingNumber }),
    keep: ({ data }) => ({ transnumber: data.TN ?? data.TI }),
    deed({ provider, number, plancode }) {
      const whom = `+${provider}${number}`;
      const sum = shown(plancode.DefaultDisplayText);
      const currency = shown(plancode.Maximum.SendCurrencyIso);
      return { service: 'Buy Load', whom, sum, what: ['Ding', plancode.SkuCode], wallet: currency };
    },
    done: ({ transnumber }, [bought]) => to('DingSuccess', { ...bought, transnumber }),
  }),
};
