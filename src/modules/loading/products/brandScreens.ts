import { shown } from '../../../api/answers';
import { readPrice, voucherScreens, type Voucher } from './voucherScreens';

/** For vouchers that the server lists by brands. Their prices are texts, and shown as they come. */
export const brandScreens = (voucher: Omit<Voucher, 'price' | 'isUnder' | 'idOf' | 'names'>) =>
  voucherScreens({
    ...voucher,
    price: ({ unit_price }) => readPrice(unit_price),
    tab: ({ id, name }) => ({ id: shown(id), title: shown(name) }),
    isUnder: ({ brand_id }, { id }) => shown(brand_id) === shown(id),
    idOf: ({ description }) => description,
    names: { brand: 'name', summary: 'description', receipt: 'plancode' },
    total: ({ unit_price }) => `${voucher.currency} ${shown(unit_price)}`,
  });
