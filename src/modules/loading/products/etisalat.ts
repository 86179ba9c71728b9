import { shown } from '../../../api/answers';
import { readPrice, uaeNumber, voucherScreens } from './voucherScreens';

/** Credit and data of the Emirates' first telco. */
export const { Picker, Summary, Receipt } = voucherScreens({
  name: 'Etisalat',
  word: 'etisalat',
  tag: 'ETL',
  onlyTab: { title: 'Etisalat', category: '4', telcoid: '4' },

  currency: 'AED',
  price: ({ amount }) => readPrice(amount),
  isUnder: (plan, tab) => shown(plan.telcoid) === shown(tab.telcoid),
  idOf: ({ item_code }) => item_code,
  names: { brand: 'title', summary: 'description', receipt: 'productcode' },
  number: uaeNumber,
  badge: 'BUY LOAD PREPAID',
});
