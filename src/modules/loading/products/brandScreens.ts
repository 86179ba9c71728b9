import { roundedText } from '../../../money';
import type { Product } from '../components/purchase/Product';
import { productScreens } from '../components/purchase/productScreens';
import type { VoucherPlan, VoucherTab } from '../requests/vouchers';
import type { voucher } from './voucher';

interface Brands extends Pick<
  Product<VoucherTab, VoucherPlan>,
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
    price: ({ unit_price }) => unit_price,

    tab: ({ id = '', name = '' }) => ({ id, title: name }),
    isUnder: ({ brand_id }, { id }) => String(brand_id) === String(id),
    idOf: ({ description }) => description,
    row: ({ unit_price, productname, description }) => ({
      badge: roundedText(unit_price),
      title: productname,
      text: description,
    }),

    summary: ({ cardType, loadType }, email) => [
      ['Brand', cardType.name],
      ['Product Name', loadType.description],
      ['Email', email],
    ],
    fee: `${currency} 0.00`,
    total: ({ unit_price = '—' }) => `${currency} ${unit_price}`,

    receipt: ({ cardType, loadType }, total) => [
      ['Brand', cardType.name],
      ['Product Name', loadType.plancode],
      ['Total Amount', total],
    ],
  });
}
