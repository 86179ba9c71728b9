import { amount, type Answered, fee, maybe, rows, shown, text, trackingNumber } from '../../../api/answers';
import { asked } from '../../../api/asked';
import { signedWithPair, signedWithPassword, signer } from '../../../api/signature';
import { namedAction } from '../../../api/transports';
import type { Currency } from '../../../currencies';
import { findByTarvo, tarvoPayment, type TarvoTransaction } from '../../../flows/clients/tarvo';
import { type Amount, moneyText, pesos } from '../../../money';
import { deviceId, ipAddress } from '../../../platform/device';
import type { RequestTypes } from '../../../store/reducers';
import { request } from '../../../store/request';
import type { Converted, ForexOrder, ForexQuote, FundOrder, SentForex, SentFund } from '../records/forex';
import { to, type FundForm } from '../routes';
import {
  inProgress,
  loading,
  ownSlot,
  RESET_BEFORE_SUMMARY,
  RESET_ERROR,
  RESET_ERROR_SUBMIT,
} from '../types';

const feeBand = { start_amount: fee, end_amount: amount, service_charge: fee };
/** A remittance fee, and the amounts that it is charged for; all in pesos. */
type ForexFeeBand = Answered<typeof feeBand>;

export interface CurrencyRate {
  currency: string;
  /** in pesos */
  rate: Amount;
  bands: ForexFeeBand[];
}

export interface ConversionOrder {
  currency: string;
  /** in pesos */
  amount: string;
}

export interface ConversionQuote {
  order: ConversionOrder;
  message?: string;
  currency: string;
  rate: Amount;
  /** what both wallets will hold */
  pesosAfter?: Amount;
  currencyAfter?: Amount;
}

const balance = maybe(amount);
const sentFund = { TN: trackingNumber, SGD: balance, AED: balance, QAR: balance, HKD: balance, MYR: balance };

/** The wallets in foreign currencies. Their slots are empty while a request runs. */
export const forex = {
  SgdFundRequest: fund('SgdFund', 'SGD', inProgress('SGD_FUND_REQUEST'), 'sgd_fundrequest'),
  // The server has no action for dirhams alone: this one answers for both wallets.
  AedFundRequest: fund('AedFund', 'AED', inProgress('AED_FUND_REQUEST'), 'sgd_fundrequest'),
  QatarFundRequest: fund('QatarFund', 'QAR', inProgress('QATAR_FUND_REQUEST'), 'qatar_fundrequest'),
  HkdFundRequest: fund('HkdFund', 'HKD', inProgress('HKD_FUND_REQUEST'), 'hkd_fundrequest'),
  MyrFundRequest: fund('MyrFund', 'MYR', inProgress('MYR_FUND_REQUEST'), 'myr_fundrequest'),

  TarvoCashInCheckReferenceNumber: request({
    types: inProgress('TARVO_CHECK_REFERENCE'),
    slot: 'TarvoCashInCheckReferenceNumberResponse',
    startsFresh: true,
    resets: [RESET_BEFORE_SUMMARY],
    fields: (referenceID: string) => ({
      actionId: 'qrx_tarvo/check_ref_cashin',
      dev_id: deviceId(),
      referenceID,
      regcode: signer().regcode,
    }),
    via: findByTarvo,
  }),

  TarvoCashInSubmitTransaction: request({
    ...ownSlot(loading('TARVO_CASH_IN_SUBMIT_TRANSACTION'), 'TarvoCashInSubmitTransactionResponse'),
    startsFresh: true,
    fields: (transaction: TarvoTransaction, transpass: string) =>
      tarvoPayment('qrx_tarvo/process_tarvo_cashin', transaction, transpass),
    via: namedAction({ T: trackingNumber }),
    deed: ({ objectId }) => ({ service: 'Tarvo Cash-In', whom: `Reference Number ${shown(objectId)}` }),
    done: ({ data }, [transaction]) => to('TarvoCashInSuccess', { transaction, number: data.T }),
  }),

  ForexVudevCheckBalance: request({
    types: loading('FOREX_VUDEV_CHECK_BALANCE'),
    slot: 'ForexVudevCheckBalanceResponse',
    startsFresh: true,
    fields: (currency: string, transferred: string) => ({
      actionId: 'qrx_vudev_service/forexecash_currencyrates',
      session: signer().session,
      regcode: signer().regcode,
      dev_id: deviceId(),
      amount: transferred || 1,
      currency,
      ...signedWithPair(),
    }),
    via: namedAction({ R: amount, INFO: rows(feeBand) }),
    keep: ({ data: { R, INFO } }, { currency }): CurrencyRate => ({ currency, rate: R, bands: INFO }),
  }),

  ForexVudevCheckRates: request({
    types: loading('FOREX_VUDEV_CHECK_RATES'),
    slot: 'ForexVudevCheckRatesResponse',
    startsFresh: true,
    fields: (order: ForexOrder) => ({
      actionId: 'qrx_vudev_service/forexecash_rates',
      regcode: signer().regcode,
      dev_id: deviceId(),
      amount: order.amount,
      currency: order.currency,
      sourcetype: order.sourcetype,
      ...signedWithPair(),
    }),
    via: namedAction({ sysfee: fee, charge: fee }),
    keep: ({ data: { sysfee, charge } }, _sent, order): ForexQuote => ({ ...order, sysfee, charge }),
  }),

  ForexVudevTransaction: request({
    ...ownSlot(loading('FOREX_VUDEV_CHECK_TRANSACTION'), 'ForexVudevTransactionResponse'),
    startsFresh: true,
    fields: async (quote: ForexQuote, _total: string, transpass: string) => ({
      ...asked('qrx_vudev_service/forextransfer_to_vudev_confirm_latest'),
      clientregcode: quote.clientregcode,
      sourcetype: quote.sourcetype,
      amount: quote.amount,
      currency: quote.currency,
      ip: await ipAddress(),
      transpass,
      ...signedWithPassword(transpass),
    }),
    via: namedAction({ TN: trackingNumber }),
    keep: ({ data }, { clientregcode }, _quote, total): SentForex => ({
      clientregcode,
      total,
      trackingno: data.TN,
    }),
    deed: ({ clientregcode, currency, amount }) => ({
      service: 'Forex Velmora Transfer',
      whom: clientregcode,
      sum: `${currency} ${moneyText(amount)}`,
    }),
    done: (sent) => to('ForexVudevSuccess', { sent }),
  }),

  VudevConversionVerifyRates: request({
    ...ownSlot(loading('CONVERSION_VERIFY_RATES'), 'VudevConversionRatesResponse'),
    startsFresh: true,
    fields: (order: ConversionOrder) => ({
      ...asked('qrx_vudev_service/vudev_to_forextrade_new'),
      amount: order.amount,
      currency: order.currency,
      ...signedWithPair(),
    }),
    via: namedAction({ C: maybe(text), R: amount, EC: maybe(amount), FA: maybe(amount) }),
    keep: ({ data: { M, C, R, EC, FA } }, _sent, order): ConversionQuote => ({
      order,
      message: M,
      currency: C ?? order.currency,
      rate: R,
      pesosAfter: EC,
      currencyAfter: FA,
    }),
  }),

  VudevConversionSubmit: request({
    types: loading('VUDEV_CONVERSION_SUBMIT'),
    slot: 'VudevConversionSubmitResponse',
    startsFresh: true,
    resets: [RESET_ERROR_SUBMIT],
    fields: async (order: ConversionOrder, transpass: string) => ({
      ...asked('qrx_vudev_service/vudev_to_forextrade_confirm_new'),
      amount: order.amount,
      currency: order.currency,
      transpass,
      ...signedWithPassword(transpass),
      ip: await ipAddress(),
    }),
    via: namedAction({ TN: trackingNumber }),
    keep: ({ data }): Converted => ({ message: data.M, trackingno: data.TN }),
    deed: ({ currency, amount }) => ({
      service: 'Vudev Conversion',
      sum: `${currency} for ${pesos(amount)}`,
    }),
    done: (converted) => to('VudevConversion', { converted }),
  }),
};

/** The server moves the money between the members' wallets of that currency, and tells what is left. */
function fund<Form extends FundForm>(form: Form, currency: Currency, types: RequestTypes, action: string) {
  const receipt: `${FundForm}Success` = `${form}Success`;
  return request({
    types,
    slot: `${form}RequestResponse`,
    startsFresh: true,
    resets: [RESET_BEFORE_SUMMARY],
    errorResets: [RESET_ERROR],
    fields: async ({ d_regcode, amount }: FundOrder, transpass: string) => ({
      actionId: `qrx_funding_service/${action}`,
      dev_id: deviceId(),
      session: signer().session,
      regcode: signer().regcode,
      d_regcode,
      amount,
      transpass,
      ...signedWithPassword(transpass),
      // The action for riyals is told no address.
      ...(currency !== 'QAR' && { ip: await ipAddress() }),
    }),
    via: namedAction(sentFund),
    keep: ({ data }, _sent, order): SentFund => ({
      ...order,
      message: data.M,
      balance: data[currency],
      trackingno: data.TN,
    }),
    deed: ({ d_regcode, amount }) => ({
      service: `${currency} Fund`,
      whom: d_regcode,
      sum: `${currency} ${moneyText(amount)}`,
      wallet: currency,
    }),
    done: (sent) => to(receipt, { sent }),
  });
}
