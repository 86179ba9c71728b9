import { signer } from '../../api/signature';
import { allOf, amount, count, maybe, record, rows, trackingNumber } from '../../api/answers';
import { path } from '../../api/path';
import { get, post } from '../../api/transports';
import { request } from '../../store/request';
import { makeUseActions } from '../../store/useActions';
import { fetchfund } from '../../store/wallets';
import { billName, type Bill, type PaidBill } from './bill';
import { billerField, formFields, type BillerField } from './billerFields';
import { biller, type Biller } from './billers';
import { to } from './routes';
import * as types from './types';

export const requests = {
  getBillers: request({
    types: types.GET_BILLERS,
    fields: () => ({}),
    via: get('/v2-billspayment/billers', { data: rows(biller), maxCount: count }),
    keep: ({ data }) => data,
    onSuccess: (data, { maxCount }) => [{ type: types.GET_BILLERS.success, data, billerCount: maxCount }],
  }),

  getBillerFields: request({
    types: types.GET_BILLERS_FIELDS,
    slot: 'billerFields',
    startsFresh: true,
    errorResets: [types.RESET_ERROR],
    fields: (_biller: Biller) => ({}),
    via: (sent, isForGood, { billerCode }) =>
      get(path`/v2-billspayment/billers/fields/${billerCode}`, { data: allOf(record(billerField)) })(
        sent,
        isForGood,
      ),
    keep: ({ data }: { data: BillerField[] }) => formFields(data),
  }),

  billsTransact: request({
    types: types.BILLS_TRANSACTION,
    slot: 'transaction',
    startsFresh: true,
    errorResets: [types.RESET_ERROR],
    fields: ({ biller, entries }: Bill, _total: number, transpass: string) => ({
      billerCode: biller.billerCode,
      provider: biller.billerProvider || biller.provider,
      billerName: biller.billerName.trim(),
      ...entries,
      regcode: signer().regcode,
      transpass,
    }),
    via: post('/v2-billspayment/billers/process', {
      data: maybe(record({ TN: trackingNumber, EC: maybe(amount) })),
    }),
    keep: ({ data }, { regcode }, bill, total): PaidBill => ({
      ...bill,
      regcode,
      total,
      trackingno: data?.TN,
      balanceAfterSender: data?.EC,
      createdAt: new Date().toISOString(),
    }),
    deed: billName,
    done: (paid) => to('Success', { paid }),
  }),

  fetchfund,
};

export const useActions = makeUseActions({
  ...requests,
  resetError: () => ({ type: types.RESET_ERROR }),
});
