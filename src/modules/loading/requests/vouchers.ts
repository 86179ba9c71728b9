import { fallback } from 'valibot';

import { listOf, maybe, record, rows, text, type Answered } from '../../../api/answers';
import { signature, signedWithPair, signer } from '../../../api/signature';
import { namedAction } from '../../../api/transports';
import { deviceId } from '../../../platform/device';
import { request } from '../../../store/request';
import type { SessionRecord } from '../../../store/session';
import { voucherPlan, voucherTab, type Purchase, type VoucherPlan, type VoucherTab } from '../plans';
import { to } from '../routes';
import { INTERNATIONAL, LOADING } from '../types';
import { planList } from './planList';
import { purchase } from './purchase';

const lists = { T: rows(voucherTab), P: listOf(voucherPlan), D: listOf(voucherPlan) };
type ListName = keyof typeof lists;

/** What stands where only other products have their lists may be anything. */
const anything = { T: fallback(lists.T, []), P: fallback(lists.P, []), D: fallback(lists.D, []) };

/** The plans of one voucher product, as the server lists them. */
export const voucherList = {
  /** the product's tag */
  U: maybe(text),
  data: maybe(record(lists)),
};
export type VoucherList = Answered<typeof voucherList>;

type VoucherPurchase = Purchase<VoucherTab, VoucherPlan>;

const voucher = { types: LOADING, number: 'TN' } as const;

/** The vouchers of foreign telcos and brands. */
export const vouchers = {
  fetchInternationalPlancodes: request({
    types: INTERNATIONAL,
    fields: (product: string, _tag: string, _wanted: readonly ListName[]) => planList(product),
    via: (sent, isForGood, _product, _tag, wanted) => {
      const read = wanted.map((name) => [name, lists[name]]);
      return namedAction({ ...anything, ...Object.fromEntries(read) })(sent, isForGood);
    },
    keep: (reply, _sent, _product, tag): VoucherList => ({ ...reply, U: tag }),
  }),

  etisalat: purchase({
    ...voucher,
    fields: ({ cardType, loadType, mobile, transpass }: VoucherPurchase, record) => ({
      session: signer().session,
      regcode: signer().regcode,
      data: record,
      telco: cardType,
      syscode: loadType,
      mobile,
      transpass,
      actionId: 'qrx_airtime_loading_nes/newEtisalat_loading_confirmation',
      dev_id: deviceId(),
      email: record.EMAIL,
      plancode: loadType.productcode,
      ...signedWithPair(),
    }),
    plan: ({ productname, productcode }) => [productname, 'Etisalat', productcode],
    done: (params) => to('EtisalatComplete', params),
  }),

  uae: purchase({
    ...voucher,
    fields: ({ loadType, mobile, transpass }: VoucherPurchase, record) => ({
      product_id: loadType.id,
      mobile,
      email: record.EMAIL,
      regcode: signer().regcode,
      dev_id: deviceId(),
      actionId: 'qrx_paythem/getVouchers',
      quantity: '1',
      ...signature(signer().regcode, signer().session, transpass),
    }),
    plan: ({ productname, id }) => [productname, 'UAE', id],
    done: (params) => to('UAEComplete', params),
  }),

  qatar: purchase({
    ...voucher,
    fields: ({ cardType, loadType, mobile, transpass }: VoucherPurchase, record) => ({
      session: signer().session,
      regcode: signer().regcode,
      data: record,
      telco: cardType.telco,
      syscode: loadType.plancode,
      mobile,
      transpass,
      product_id: loadType.id,
      email: record.EMAIL,
      dev_id: deviceId(),
      actionId: 'qrx_paythem/getVouchers_qatar',
      quantity: '1',
      ...signature(signer().regcode, signer().session, transpass),
    }),
    plan: ({ productname, id }) => [productname, 'Qatar', id],
    done: (params) => to('QATARComplete', params),
  }),

  sgd: purchase({
    ...voucher,
    fields: byProductCode('qrx_airtime_loading_nes/sgd_loading_confirmation'),
    plan: ({ productname, productcode }) => [productname, 'SGD', productcode],
    done: (params) => to('SGDComplete', params),
  }),

  hkd: purchase({
    ...voucher,
    fields: byProductCode('qrx_airtime_loading/hkd_loading_validation'),
    plan: ({ productname, productcode }) => [productname, 'HKD', productcode],
    done: (params) => to('HKDComplete', params),
  }),
};

function byProductCode(actionId: string) {
  return ({ loadType, mobile, transpass }: VoucherPurchase, { EMAIL }: SessionRecord) => ({
    plancode: loadType.productcode,
    email: EMAIL,
    mobile,
    transpass,
    regcode: signer().regcode,
    dev_id: deviceId(),
    actionId,
    ...signedWithPair(),
  });
}
