import { shown } from '../../../api/answers';
import { readPrice, voucherScreens } from './voucherScreens';

/** Credit of Hong Kong's telcos. Only the server tests the balance, and it may name the price like either other kind. */
export const { Picker, Summary, Receipt } = voucherScreens({
  name: 'HKD',
  word: 'hkdLoad',
  plans: 'D',
  onlyTab: { title: 'HKD', currency: 'HKD', telcoid: '4' },

  currency: 'HKD',
  isTested: false,
  price: ({ amount, unit_price }) => readPrice(amount) ?? readPrice(unit_price),
  isUnder: (plan, tab) => shown(plan.currency) === tab.currency,
  idOf: ({ productcode }) => productcode,
  row: ({ productname, description }) => ({ title: shown(productname), text: shown(description) }),
  names: { brand: 'title', summary: 'productname', receipt: 'productname' },
});
