import { shown } from '../../../api/answers';
import { roundedText } from '../../../money';
import type { Product } from '../components/purchase/Product';
import { productScreens } from '../components/purchase/productScreens';
import type { VoucherList, VoucherPlan, VoucherTab } from '../requests/vouchers';
import { readPrice, type voucher } from './voucher';

interface Brands extends Pick<
  Product<VoucherTab, VoucherPlan, VoucherList>,
  'picker' | 'openSummary' | 'number' | 'buy' | keyof ReturnType<typeof voucher>
> {
  currency: string;
}

/** For vouchers that the server lists by brands. Their prices are texts, and shown as they come. */
export function brandScreens({ currency, ...product }: Brands) {
  return productScreens({
    ...product,
    wallet: currency,
    hasCurrency: true,
    price: ({ unit_price }) => readPrice(unit_price),
    isTested: true,

    tab: ({ id, name }) => ({ id: shown(id), title: shown(name) }),
    isUnder: ({ brand_id }, { id }) => shown(brand_id) === shown(id),
    idOf: ({ description }) => description,
    row: ({ unit_price, productname, description }) => ({
      badge: roundedText(readPrice(unit_price)),
      title: shown(productname),
      text: shown(description),
    }),

    summary: ({ cardType, loadType }, email) => [
      ['Brand', shown(cardType.name)],
      ['Product Name', shown(loadType.description)],
      ['Email', email],
    ],
    fee: `${currency} 0.00`,
    total: ({ unit_price }) => `${currency} ${shown(unit_price)}`,

    receipt: ({ cardType, loadType }, total) => [
      ['Brand', shown(cardType.name)],
      ['Product Name', shown(loadType.plancode)],
      ['Total Amount', total],
    ],
  });
}
