import { shown } from '../../../api/answers';
import { navigate, to } from '../routes';
import { readPrice, voucherScreens } from './voucherScreens';

/** Credit of Qatar's telcos, which the server lists by their brands. Its prices are texts, and shown as they come. */
export const { Picker, Summary, Receipt } = voucherScreens({
  word: 'qarLoad',
  tag: 'QATAR',
  picker: to('QATAR'),
  openSummary: (choice) => navigate('QATARSummary', choice),

  currency: 'QAR',
  price: ({ unit_price }) => readPrice(unit_price),
  tab: ({ id, name }) => ({ id: shown(id), title: shown(name) }),
  isUnder: ({ brand_id }, { id }) => shown(brand_id) === shown(id),
  idOf: ({ description }) => description,
  names: { brand: 'name', summary: 'description', receipt: 'plancode' },
  total: ({ unit_price }) => `QAR ${shown(unit_price)}`,
  buy: ({ qatar }, ...purchase) => qatar(...purchase),
});
