import { maybe, price, read, shown, type Carried } from '../../../api/answers';
import type { Currency } from '../../../currencies';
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
import { navigate, to, type VoucherName } from '../routes';

type VoucherProduct = Product<VoucherTab, VoucherPlan, VoucherList>;

/** What a foreign voucher has of its own, and whatever else differs from the others. */
export type Voucher = Partial<VoucherProduct> &
  Pick<VoucherProduct, 'price' | 'isUnder' | 'idOf'> & {
    /** that of its screens and of its purchase */
    name: VoucherName;
    /** the server's word for its plans */
    word: string;
    /** marks them in the store, if not its name */
    tag?: string;
    /** the answer's list that holds them */
    plans?: 'P' | 'D';
    /** Where the server names no tabs, all plans lie under this one. */
    onlyTab?: VoucherTab;
    currency: Currency;
    /** how a price is told, if not as an amount */
    priceText?: (plan: VoucherPlan) => string | undefined;
    /** the fields that name its brand, and the plan on the summary and on the receipt */
    names: { brand: keyof VoucherTab; summary: PlanName; receipt: PlanName };
  };

type PlanName = 'productname' | 'description' | 'productcode' | 'plancode';

export function voucherScreens({
  name,
  word,
  tag = name,
  plans = 'P',
  onlyTab,
  currency,
  priceText = (plan) => moneyText(own.price(plan)),
  names,
  ...own
}: Voucher) {
  return productScreens<VoucherTab, VoucherPlan, VoucherList>({
    picker: to(name),
    openSummary: (choice) => navigate(`${name}Summary`, choice),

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
    total: (plan) => `${currency} ${priceText(plan)}`,
    number: { isInvalid: mobileVerification, message },
    buy: ({ [name]: buy }, ...purchase) => buy(...purchase),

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
