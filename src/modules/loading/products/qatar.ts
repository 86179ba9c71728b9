import { shown } from '../../../api/answers';
import { readPrice, voucherScreens } from './voucherScreens';

/** Credit of Qatar's telcos, which the server lists by their brands. Its prices are texts, and shown as they come. */
export const { Picker, Summary, Receipt } = voucherScreens({
  name: 'QATAR',
  word: 'qarLoad',

  currency: 'QAR',
  price: ({ unit_price }) => readPrice(unit_price),
  tab: ({ id, name }) => ({ id: shown(id), title: shown(name) }),
  isUnder: ({ brand_id }, { id }) => shown(brand_id) === shown(id),
  idOf: ({ description }) => description,
  names: { brand: 'name', summary: 'description', receipt: 'plancode' },
  priceText: ({ unit_price }) => shown(unit_price),
});
