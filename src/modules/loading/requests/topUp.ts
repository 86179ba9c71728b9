import { signedWithPassword, type Signer } from '../../../api/signature';
import { uncheckedNamedAction } from '../../../api/transports';
import { serverAction } from '../../../flows/payment/serverAction';
import { deviceId, ipAddress } from '../../../platform/device';
import {
  DING_FETCH_COUNTRY,
  DING_FETCH_PLAN_CODES,
  DING_FETCH_PROVIDERS,
  DING_FINAL_TRANSACTION,
  RESET_ERROR,
} from '../types';
import { openReceipt } from './purchase';

export interface TopUpCountry {
  CountryName: string;
  /** the dialling code */
  Prefix: string;
  CountryIso: string;
}

export interface Operator {
  Name: string;
  LogoUrl?: string;
  ProviderCode: string;
}

export interface TopUpPlan {
  SkuCode: string;
  /** the operator's, by which the plan's picture is found */
  name?: string;
  DefaultDisplayText?: string;
  Benefits?: string[];
  Maximum: {
    /** the price */
    SendValue: number | string;
    SendCurrencyIso: string;
    /** what the phone gets */
    ReceiveValue: number | string;
    ReceiveCurrencyIso: string;
  };
}

/** The phone that gets a top-up. */
export interface Destination {
  /** the country's code */
  flag: string;
  countryName: string;
  /** the country's dialling code */
  provider: string;
  /** as it was typed */
  number: string;
}

export interface TopUp extends Destination {
  operator: Operator;
  plancode: TopUpPlan;
  /** the tab under which the plan was chosen */
  active: { title: string; id: string };
}

interface Items<Item> {
  D?: { Items?: Item[] };
}

/** The top-up of any mobile phone abroad. */
export const topUp = {
  DingFetchCountries: serverAction({
    types: DING_FETCH_COUNTRY,
    slot: 'DingFetchCountriesResponse',
    fields: (regcode: string) => ({
      actionId: 'qrx_buyload_api/ding_get_countries',
      dev_id: deviceId(),
      regcode,
    }),
    via: uncheckedNamedAction<Items<TopUpCountry>>(),
  }),

  DingFetchProviders: serverAction({
    types: DING_FETCH_PROVIDERS,
    slot: 'DingFetchProvidersResponse',
    fields: ({ flag, provider, number }: Destination, regcode: string) => ({
      actionId: 'qrx_buyload_api/ding_get_providers',
      countryiso: flag,
      phone_number: provider + number,
      dev_id: deviceId(),
      regcode,
    }),
    via: uncheckedNamedAction<Items<Operator>>(),
  }),

  DingFetchPlanCodes: serverAction({
    types: DING_FETCH_PLAN_CODES,
    slot: 'DingFetchPlanCodesResponse',
    fields: ({ ProviderCode }: Operator, regcode: string) => ({
      actionId: 'qrx_buyload_api/ding_get_plan_codes',
      provider_code: ProviderCode,
      dev_id: deviceId(),
      regcode,
    }),
    via: uncheckedNamedAction<Items<TopUpPlan>>(),
  }),

  DingFinalTransaction: serverAction({
    types: DING_FINAL_TRANSACTION,
    slot: 'DingFinalTransactionResponse',
    errorResets: [RESET_ERROR],
    fields: async ({ operator, plancode, provider, number }: TopUp, signer: Signer, transpass: string) => ({
      actionId: 'qrx_buyload_api/ding_send',
      category: 'E-Loads',
      operator: operator.Name,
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
      regcode: signer.regcode,
      ...signedWithPassword(signer, transpass),
      ip_address: await ipAddress(),
    }),
    via: uncheckedNamedAction<{ TN?: string; TI?: string }>(),
    done: ({ data }, [bought]) =>
      openReceipt({ screen: 'DingSuccess', params: { ...bought, transnumber: data.TN ?? data.TI } }),
  }),
};
