import {
  amount,
  fee,
  maybe,
  read,
  record,
  rows,
  shown,
  text,
  trackingNumber,
  words,
} from '../../../api/answers';
import { asked } from '../../../api/asked';
import { RestApi } from '../../../api/RestApi';
import { signedWithPair, signedWithPassword, signer } from '../../../api/signature';
import { accepted, namedAction, post } from '../../../api/transports';
import { clientSearch } from '../../../flows/clients/clientRequests';
import { idTypes } from '../../../flows/clients/idRequests';
import { addMoney, pesos } from '../../../money';
import { deviceId, ipAddress } from '../../../platform/device';
import { receiptWords } from '../../../store/receiptWords';
import { request } from '../../../store/request';
import type { SessionRecord } from '../../../store/session';
import { fetchfund } from '../../../store/wallets';
import {
  eWallets,
  walletCheck,
  type ChargesQuote,
  type LoadWalletOrder,
  type SentCharged,
  type SentToLoadWallet,
  type SentToMember,
  type WalletCheck,
} from '../records/transfers';
import { to } from '../routes';
import {
  inProgress,
  loading,
  ownSlot,
  RESET_BEFORE_SUMMARY,
  RESET_ERROR,
  SEND_GCASH,
  SEND_MONEY,
} from '../types';

interface ChargesRequest extends Omit<ChargesQuote, 'charge' | 'total'> {
  nextScreen: string;
}

const forexRate = {
  currency: text,
  /** in pesos */
  rate: amount,
  datetime: words,
};
export const forexRateRows = { T_DATA: rows(forexRate) };

/** Wallets outside the network are paid by the same action. */
const eccash = {
  errorResets: [RESET_ERROR],
  fields: async (quote: ChargesQuote, transpass: string) => ({
    ip_address: await ipAddress(),
    regcode: signer().regcode,
    dev_id: deviceId(),
    actionId: 'qrx_vudev_ecpay/transact_eccash',
    service: quote.service,
    first_field: quote.first_field,
    second_field: quote.second_field,
    amount: quote.amount,
    total: quote.total,
    transpass,
    ...signedWithPassword(transpass),
  }),
  via: namedAction({ TN: trackingNumber }),
  keep: (
    { data }: { data: { TN?: string } },
    { regcode }: { regcode: string },
    { charge: _, ...quote }: ChargesQuote,
  ): SentCharged => ({ ...quote, regcode, trackingno: data.TN }),
  deed({ service, amount: sent, ...account }: ChargesQuote) {
    const { name, number } = eWallets[service];
    return { service: name, whom: account[number], sum: pesos(sent) };
  },
  done: (sent: SentCharged) => to(`${eWallets[sent.service].route}Success`, { sent }),
};

/** The member's own transfers, and what several sending flows share. */
export const transfers = {
  checkingRegcode: request({
    types: loading('SEND_MONEY_CHECKING'),
    slot: 'validateRegcode',
    resets: [RESET_BEFORE_SUMMARY],
    fields: (order: { receiverRegcode: string; amount: number; transPass: string }) => ({
      session: signer().session,
      regcode: signer().regcode,
      ...order,
    }),
    via: async (order: object) =>
      read(walletCheck, accepted(await RestApi.callPost('/v2-service/VudevToVudev-create', order))),
    keep: (reply, _sent, order) => ({ ...reply, amount: order.amount, code: 200 }),
  }),

  sendmoney: request({
    types: SEND_MONEY,
    slot: 'vudev2vudev',
    errorResets: [RESET_ERROR],
    fields: (check: WalletCheck, transPass: string) => ({
      ...check,
      transPass,
      session: signer().session,
      regcode: signer().regcode,
      trackingno: check.trackingNo,
      receiverRegcode: check.regcode,
      amount: pesos(check.amount),
    }),
    via: post('/v2-service/VudevToVudev-execute', { balanceAfterSender: maybe(amount) }),
    keep: (
      { balanceAfterSender },
      { regcode, trackingno, receiverRegcode, username, amount: sent, charge, total },
    ): SentToMember => ({
      regcode,
      trackingno: shown(trackingno),
      receiverRegcode: shown(receiverRegcode),
      username: shown(username),
      amount: sent,
      charge,
      total,
      balanceAfterSender,
    }),
    deed: ({ regcode, username, amount: sent }) => ({
      service: 'Send to VelmoraPay',
      whom: `${shown(username)} ${shown(regcode)}`,
      sum: pesos(sent),
      key: [regcode],
    }),
    done: (sent) => to('SendToVelmoraPaySuccess', { sent }),
    unseen: ({ trackingno }) => receiptWords({ TN: trackingno }),
  }),

  rates: request({
    types: loading('GCASH_RATES'),
    slot: 'rates',
    resets: [RESET_BEFORE_SUMMARY],
    fields: async (asked: ChargesRequest) => ({
      ip_address: await ipAddress(),
      regcode: signer().regcode,
      dev_id: deviceId(),
      ...signedWithPair(),
      actionId: 'qrx_vudev_ecpay/eccash_get_charges',
      session: signer().session,
      mobile: signer().mobile,
      ...asked,
    }),
    via: namedAction({ R: record({ charge: fee }) }),
    keep: ({ data }, { service, first_field, second_field, amount: sent }) => {
      const { charge } = data.R;
      return {
        service,
        first_field,
        second_field,
        amount: sent,
        charge,
        total: addMoney(sent, charge),
        code: 200,
      };
    },
  }),

  sendtogcash: request({ types: SEND_GCASH, slot: 'gcash', ...eccash }),
  sendtopaymaya: request({ types: loading('SEND_PAYMAYA'), slot: 'paymaya', ...eccash }),

  converttoloadwallet: request({
    types: loading('CONVERT_TO_LOADWALLET'),
    slot: 'converttoloadwallet',
    errorResets: [RESET_ERROR],
    fields: (order: LoadWalletOrder, transpass: string, data: SessionRecord) => ({
      session: signer().session,
      regcode: signer().regcode,
      data,
      amount: order.amount,
      transpass,
      dev_id: deviceId(),
      actionId: 'qrx_vudev_service/vudev_to_loadfund',
      ...signedWithPassword(transpass),
    }),
    via: namedAction({ TN: trackingNumber }),
    keep: ({ data }, sent): SentToLoadWallet => ({ amount: sent.amount, trackingno: data.TN }),
    deed: (order) => ({ service: 'Convert to Load Fund', sum: pesos(order.amount) }),
    done: (sent) => to('ConvertToLoadWalletSuccess', { sent }),
  }),

  FetchForexRates: request({
    types: inProgress('FETCH_FOREX_RATES'),
    slot: 'FetchForexRatesResponse',
    fields: () => ({
      ...asked('qrx_vudev_service/get_foreign_exchange_rate'),
    }),
    via: namedAction(forexRateRows),
  }),

  searchClient: clientSearch(ownSlot(inProgress('SEARCH_CLIENT'), 'SearchClientResponse')),

  FetchIdType: idTypes({ types: inProgress('FETCH_ID_TYPE'), slot: 'FetchIdTypeResponse' }),

  fetchfund,
};
