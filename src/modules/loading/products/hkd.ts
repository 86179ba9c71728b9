import { shown } from '../../../api/answers';
import { navigate, to } from '../routes';
import { readPrice, voucherScreens } from './voucherScreens';

/** Credit of Hong Kong's telcos. Only the server tests the balance, and it may name the price like either other kind. */
export const { Picker, Summary, Receipt } = voucherScreens({
  word: 'hkdLoad',
  tag: 'HKD',
  plans: 'D',
  onlyTab: { title: 'HKD', currency: 'HKD', telcoid: '4' },
  picker: to('HKD'),
  openSummary: (choice) => navigate('HKDSummary', choice),

  currency: 'HKD',
  isTested: false,
  price: ({ amount, unit_price }) => readPrice(amount) ?? readPrice(unit_price),
  isUnder: (plan, tab) => shown(plan.currency) === tab.currency,
  idOf: ({ productcode }) => productcode,
  row: ({ productname, description }) => ({ title: shown(productname), text: shown(description) }),
  names: { brand: 'title', summary: 'productname', receipt: 'productname' },
  buy: ({ hkd }, ...purchase) => hkd(...purchase),
});
