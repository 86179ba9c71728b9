import { maybe, price, read, shown, type Carried } from '../../../api/answers';
import { moneyText, roundedText } from '../../../money';
import { validators } from '../../../validators';
import type { Product } from '../components/purchase/Product';
import { productScreens } from '../components/purchase/productScreens';
import {
  etisalatMobileVerification,
  mobileVerification,
  singaporeMobileVerification,
} from '../mobileVerification';
import type { VoucherPlan, VoucherTab } from '../plans';
import type { VoucherList } from '../requests/vouchers';

type VoucherProduct = Product<VoucherTab, VoucherPlan, VoucherList>;

/** What a foreign voucher has of its own, and whatever else differs from the others. */
export type Voucher = Partial<VoucherProduct> &
  Pick<VoucherProduct, 'picker' | 'openSummary' | 'price' | 'isUnder' | 'idOf' | 'buy'> & {
    /** the server's word for its plans */
    word: string;
    /** marks them in the store */
    tag: string;
    /** the answer's list that holds them */
    plans?: 'P' | 'D';
    /** Where the server names no tabs, all plans lie under this one. */
    onlyTab?: VoucherTab;
    currency: string;
    /** the fields that name its brand, and the plan on the summary and on the receipt */
    names: { brand: keyof VoucherTab; summary: PlanName; receipt: PlanName };
  };

type PlanName = 'productname' | 'description' | 'productcode' | 'plancode';

export function voucherScreens({ word, tag, plans = 'P', onlyTab, currency, names, ...own }: Voucher) {
  return productScreens<VoucherTab, VoucherPlan, VoucherList>({
    wallet: currency,
    hasCurrency: true,
    isTested: true,

    fetch: ({ fetchInternationalPlancodes }) =>
      fetchInternationalPlancodes(word, tag, onlyTab ? [plans] : ['T', plans]),
    list: ({ data }) => ({ tabs: onlyTab ? [onlyTab] : (data?.T ?? []), plans: data?.[plans] }),
    held: ({ InternationalResponse: held }) => (held.U === tag ? held : undefined),
    row: (plan) => ({
      badge: roundedText(own.price(plan)),
      title: shown(plan.productname),
      text: shown(plan.description),
    }),
    unchosen: 'Please select plancode',

    summary: ({ cardType, loadType }, email) => [
      ['Brand', shown(cardType[names.brand])],
      ['Product Name', shown(loadType[names.summary])],
      ['Email', email],
    ],
    fee: `${currency} 0.00`,
    total: (plan) => `${currency} ${moneyText(own.price(plan))}`,
    number: { isInvalid: mobileVerification, message },

    badge: 'BUY LOAD INTERNATIONAL',
    receipt: ({ cardType, loadType }, total) => [
      ['Brand', shown(cardType[names.brand])],
      ['Product Name', shown(loadType[names.receipt])],
      ['Total Amount', total],
    ],
    ...own,
  });
}

/** A price as the server lists it, if it is one. */
export const readPrice = (listed: Carried) => read(maybe(price), listed);

const message = 'Invalid mobile number';

export const singaporeNumber = { isInvalid: singaporeMobileVerification, message };

export const uaeNumber = {
  isInvalid: etisalatMobileVerification,
  message,
  filter: validators.emiratesNumber,
};
