import { signature, signedWithPair, type Signer } from '../../../api/signature';
import { uncheckedNamedAction } from '../../../api/transports';
import { deviceId } from '../../../platform/device';
import { request } from '../../../store/request';
import { INTERNATIONAL, LOADING } from '../types';
import { planList } from './planList';
import { openReceipt, purchase, type Purchase } from './purchase';

/** A tab of a voucher's plans. Every product has its own fields. */
export interface VoucherTab {
  id?: number | string;
  name?: string;
  telco?: string;
  telcoid?: number | string;
  telconame?: string;
  title?: string;
  category?: string;
  currency?: string;
}

/** A plan of a voucher. Every product has its own fields. */
export interface VoucherPlan {
  productname?: string;
  description?: string;
  productcode?: string;
  item_code?: string;
  plancode?: string;
  id?: number | string;
  brand_id?: number | string;
  telcoid?: number | string;
  currency?: string;
  amount?: number | string;
  unit_price?: number | string;
}

/** The plans of one voucher product, as the server lists them. */
export interface VoucherList {
  /** the product's tag */
  U?: string;
  data?: { T?: VoucherTab[]; P?: VoucherPlan[]; D?: VoucherPlan[] };
}

type VoucherPurchase = Purchase<VoucherTab, VoucherPlan>;

const voucher = { types: LOADING, number: 'TN' } as const;

/** The vouchers of foreign telcos and brands. */
export const vouchers = {
  fetchInternationalPlancodes: request({
    types: INTERNATIONAL,
    fields: (signer: Signer, product: string, _tag: string) => planList(signer, product),
    via: uncheckedNamedAction<NonNullable<VoucherList['data']>>(),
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
    done: (params) => openReceipt({ screen: 'EtisalatComplete', params }),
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
    done: (params) => openReceipt({ screen: 'UAEComplete', params }),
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
    done: (params) => openReceipt({ screen: 'QATARComplete', params }),
  }),

  sgd: purchase({
    ...voucher,
    fields: byProductCode('qrx_airtime_loading_nes/sgd_loading_confirmation'),
    done: (params) => openReceipt({ screen: 'SGDComplete', params }),
  }),

  hkd: purchase({
    ...voucher,
    fields: byProductCode('qrx_airtime_loading/hkd_loading_validation'),
    done: (params) => openReceipt({ screen: 'HKDComplete', params }),
  }),
};

function byProductCode(actionId: string) {
  return (
    { loadType, mobile, transpass }: VoucherPurchase,
    signer: Signer,
    { EMAIL }: { EMAIL?: string },
  ) => ({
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
