import { shown } from '../../../api/answers';
import { readPrice, uaeNumber, voucherScreens } from './voucherScreens';

/** Credit of the Emirates' telcos, listed as Qatar's are. */
export const { Picker, Summary, Receipt } = voucherScreens({
  name: 'UAE',
  word: 'uaeLoad',

  currency: 'AED',
  price: ({ unit_price }) => readPrice(unit_price),
  tab: ({ id, name }) => ({ id: shown(id), title: shown(name) }),
  isUnder: ({ brand_id }, { id }) => shown(brand_id) === shown(id),
  idOf: ({ description }) => description,
  names: { brand: 'name', summary: 'description', receipt: 'plancode' },
  priceText: ({ unit_price }) => shown(unit_price),
  number: uaeNumber,
});
