import { looseObject } from 'valibot';

import { amount, listOf, maybe, rows, text, type Answered } from '../../../api/answers';
import { signature, signedWithPair, type Signer } from '../../../api/signature';
import { namedAction } from '../../../api/transports';
import { deviceId } from '../../../platform/device';
import { request } from '../../../store/request';
import type { SessionRecord } from '../../../store/session';
import { to } from '../routes';
import { INTERNATIONAL, LOADING } from '../types';
import { planList } from './planList';
import { purchase, type Purchase } from './purchase';

const said = maybe(text);

const tab = {
  id: said,
  name: said,
  telco: said,
  telcoid: said,
  telconame: said,
  title: said,
  category: said,
  currency: said,
};
/** A tab of a voucher's plans. Every product has its own fields. */
export type VoucherTab = Answered<typeof tab>;

const plan = {
  productname: said,
  description: said,
  productcode: said,
  item_code: said,
  plancode: said,
  id: said,
  brand_id: said,
  telcoid: said,
  currency: said,
  amount: maybe(amount),
  unit_price: maybe(amount),
};
/** A plan of a voucher. Every product has its own fields. */
export type VoucherPlan = Answered<typeof plan>;

/** Whole, since a purchase may send back all that the server listed. */
const planRows = listOf(looseObject(plan));

const plans = { T: rows(tab), P: planRows, D: planRows };

/** The plans of one voucher product, as the server lists them. */
export interface VoucherList {
  /** the product's tag */
  U?: string;
  data?: Answered<typeof plans>;
}

type VoucherPurchase = Purchase<VoucherTab, VoucherPlan>;

const voucher = { types: LOADING, number: 'TN' } as const;

/** The vouchers of foreign telcos and brands. */
export const vouchers = {
  fetchInternationalPlancodes: request({
    types: INTERNATIONAL,
    fields: (signer: Signer, product: string, _tag: string) => planList(signer, product),
    via: namedAction(plans),
    keep: (reply, _sent, _signer, _product, tag): VoucherList => ({ ...reply, U: tag }),
  }),

  etisalat: purchase({
    ...voucher,
    fields: ({ cardType, loadType, mobile, transpass }: VoucherPurchase, signer, record) => ({
      session: signer.session,
      regcode: signer.regcode,
      data: record,
      telco: cardType,
      syscode: loadType,
      mobile,
      transpass,
      actionId: 'qrx_airtime_loading_nes/newEtisalat_loading_confirmation',
      dev_id: deviceId(),
      email: record.EMAIL,
      plancode: loadType.productcode,
      ...signedWithPair(signer),
    }),
    done: (params) => to('EtisalatComplete', params),
  }),

  uae: purchase({
    ...voucher,
    fields: ({ loadType, mobile, transpass }: VoucherPurchase, signer, record) => ({
      product_id: loadType.id,
      mobile,
      email: record.EMAIL,
      regcode: signer.regcode,
      dev_id: deviceId(),
      actionId: 'qrx_paythem/getVouchers',
      quantity: '1',
      ...signature(signer.session, signer.regcode, signer.session, transpass),
    }),
    done: (params) => to('UAEComplete', params),
  }),

  qatar: purchase({
    ...voucher,
    fields: ({ cardType, loadType, mobile, transpass }: VoucherPurchase, signer, record) => ({
      session: signer.session,
      regcode: signer.regcode,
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
      ...signature(signer.session, signer.regcode, signer.session, transpass),
    }),
    done: (params) => to('QATARComplete', params),
  }),

  sgd: purchase({
    ...voucher,
    fields: byProductCode('qrx_airtime_loading_nes/sgd_loading_confirmation'),
    done: (params) => to('SGDComplete', params),
  }),

  hkd: purchase({
    ...voucher,
    fields: byProductCode('qrx_airtime_loading/hkd_loading_validation'),
    done: (params) => to('HKDComplete', params),
  }),
};

function byProductCode(actionId: string) {
  return ({ loadType, mobile, transpass }: VoucherPurchase, signer: Signer, { EMAIL }: SessionRecord) => ({
    plancode: loadType.productcode,
    email: EMAIL,
    mobile,
    transpass,
    regcode: signer.regcode,
    dev_id: deviceId(),
    actionId,
    ...signedWithPair(signer),
  });
}
