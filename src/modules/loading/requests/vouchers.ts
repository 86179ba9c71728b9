import { fallback } from 'valibot';

import { listOf, maybe, record, rows, text, type Answered } from '../../../api/answers';
import { signature, signedWithPair, signer } from '../../../api/signature';
import { namedAction } from '../../../api/transports';
import { keysOf } from '../../../keysOf';
import { deviceId } from '../../../platform/device';
import { request } from '../../../store/request';
import type { SessionRecord } from '../../../store/session';
import { voucherPlan, voucherTab, type Purchase, type VoucherPlan, type VoucherTab } from '../plans';
import { to, type VoucherName } from '../routes';
import { INTERNATIONAL, LOADING } from '../types';
import { planList } from './planList';
import { purchase, type PurchaseRow } from './purchase';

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

type VoucherRow = Pick<PurchaseRow<VoucherTab, VoucherPlan>, 'fields' | 'plan'>;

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

  ...purchases({
    Etisalat: {
      fields: ({ cardType, loadType, mobile, transpass }, record) => ({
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
    },

    UAE: {
      fields: ({ loadType, mobile, transpass }, record) => ({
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
    },

    QATAR: {
      fields: ({ cardType, loadType, mobile, transpass }, record) => ({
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
    },

    SGD: {
      fields: byProductCode('qrx_airtime_loading_nes/sgd_loading_confirmation'),
      plan: ({ productname, productcode }) => [productname, 'SGD', productcode],
    },

    HKD: {
      fields: byProductCode('qrx_airtime_loading/hkd_loading_validation'),
      plan: ({ productname, productcode }) => [productname, 'HKD', productcode],
    },
  }),
};

/** Each product's purchase. It has the name of the product's screens. */
function purchases(rows: Record<VoucherName, VoucherRow>): Record<VoucherName, ReturnType<typeof voucher>>;
function purchases(rows: Record<VoucherName, VoucherRow>) {
  return Object.fromEntries(keysOf(rows).map((name) => [name, voucher(name, rows[name])]));
}

function voucher(name: VoucherName, row: VoucherRow) {
  return purchase<VoucherTab, VoucherPlan>({
    types: LOADING,
    number: 'TN',
    ...row,
    done: (bought) => to(`${name}Complete`, bought),
  });
}

function byProductCode(actionId: string) {
  return ({ loadType, mobile, transpass }: Purchase<VoucherTab, VoucherPlan>, { EMAIL }: SessionRecord) => ({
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
