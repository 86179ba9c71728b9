import { path } from '../../api/path';
import type { RestReply } from '../../api/RestRequest';
import { uncheckedGet, uncheckedPost } from '../../api/transports';
import { NavigationService } from '../../navigation/NavigationService';
import { request } from '../../store/request';
import { makeUseActions } from '../../store/useActions';
import { fetchfund } from '../home/fund';
import type { Bill, PaidBill } from './bill';
import { formFields, type BillerField } from './billerFields';
import { groupBillers, type Biller } from './billers';
import * as types from './types';

interface BillersReply extends RestReply<Biller[]> {
  maxCount?: number;
}

type PaymentReply = RestReply<{ EC?: number | string; TN?: string }>;

export const requests = {
  getBillers: request({
    types: types.GET_BILLERS,
    fields: () => ({}),
    via: uncheckedGet<BillersReply>('/v2-billspayment/billers'),
    // Nobody could be paid, nor a logo be found, without the two names.
    keep: ({ data }) => (data ?? []).filter(({ billerCode, billerName }) => billerCode && billerName),
    onSuccess: (data, { maxCount }) => [
      { type: types.GET_BILLERS.success, data, billerCount: maxCount, billerGroup: groupBillers(data) },
    ],
  }),

  getBillerFields: request({
    types: types.GET_BILLERS_FIELDS,
    slot: 'billerFields',
    startsFresh: true,
    errorResets: [types.RESET_ERROR],
    fields: (_biller: Biller) => ({}),
    via: (_sent, { billerCode }) =>
      uncheckedGet<RestReply<BillerField[]>>(path`/v2-billspayment/billers/fields/${billerCode}`)(),
    keep: ({ data }: RestReply<BillerField[]>) => formFields(data ?? []),
  }),

  billsTransact: request({
    types: types.BILLS_TRANSACTION,
    slot: 'transaction',
    startsFresh: true,
    errorResets: [types.RESET_ERROR],
    fields: ({ biller, entries }: Bill, _total: number, regcode: string, transpass: string) => ({
      billerCode: biller.billerCode,
      provider: biller.billerProvider || biller.provider,
      billerName: biller.billerName.trim(),
      ...entries,
      regcode,
      transpass,
    }),
    via: async (bill) => {
      const reply = await uncheckedPost<PaymentReply>('/v2-billspayment/billers/process')(bill);
      // A refusal may come with a good status. Old services answer without a code.
      if (Number(reply.code ?? 200) !== 200) throw reply;
      return reply;
    },
    keep: ({ data }: PaymentReply, _sent, bill, total, regcode): PaidBill => ({
      ...bill,
      regcode,
      total,
      trackingno: data?.TN,
      balanceAfterSender: data?.EC,
      createdAt: new Date().toISOString(),
    }),
    // Through the stack, since the member may have left the flow while the money moved.
    done: (paid) =>
      NavigationService.navigate('BillsPaymentNavigator', { screen: 'Success', params: { paid } }),
  }),

  fetchfund,
};

export const useActions = makeUseActions({
  ...requests,
  resetError: () => ({ type: types.RESET_ERROR }),
});
