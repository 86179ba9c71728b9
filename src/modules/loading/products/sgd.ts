import { shown } from '../../../api/answers';
import { navigate, to } from '../routes';
import { readPrice, singaporeNumber, voucherScreens } from './voucherScreens';

/** Credit and data of Singapore's telcos, which the member's first wallet pays for. */
export const { Picker, Summary, Receipt } = voucherScreens({
  word: 'sgdLoad',
  tag: 'SGD',
  picker: to('SGD'),
  openSummary: (choice) => navigate('SGDSummary', choice),

  currency: 'SGD',
  wallet: 0,
  hasCurrency: false,
  price: ({ amount }) => readPrice(amount),
  tab: ({ telcoid, telconame }) => ({ id: shown(telcoid), title: shown(telconame) }),
  isUnder: (plan, tab) => shown(plan.telcoid) === shown(tab.telcoid),
  idOf: ({ description }) => description,
  names: { brand: 'telconame', summary: 'description', receipt: 'productcode' },
  number: singaporeNumber,
  buy: ({ sgd }, ...purchase) => sgd(...purchase),
});
