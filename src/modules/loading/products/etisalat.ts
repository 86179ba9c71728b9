import { shown } from '../../../api/answers';
import { navigate, to } from '../routes';
import { readPrice, uaeNumber, voucherScreens } from './voucherScreens';

/** Credit and data of the Emirates' first telco. */
export const { Picker, Summary, Receipt } = voucherScreens({
  word: 'etisalat',
  tag: 'ETL',
  onlyTab: { title: 'Etisalat', category: '4', telcoid: '4' },
  picker: to('Etisalat'),
  openSummary: (choice) => navigate('EtisalatSummary', choice),

  currency: 'AED',
  price: ({ amount }) => readPrice(amount),
  isUnder: (plan, tab) => shown(plan.telcoid) === shown(tab.telcoid),
  idOf: ({ item_code }) => item_code,
  names: { brand: 'title', summary: 'description', receipt: 'productcode' },
  number: uaeNumber,
  buy: ({ etisalat }, ...purchase) => etisalat(...purchase),
  badge: 'BUY LOAD PREPAID',
});
