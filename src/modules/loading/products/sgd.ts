import { shown } from '../../../api/answers';
import { readPrice, singaporeNumber, voucherScreens } from './voucherScreens';

/** Credit and data of Singapore's telcos, which the member's first wallet pays for. */
export const { Picker, Summary, Receipt } = voucherScreens({
  name: 'SGD',
  word: 'sgdLoad',

  currency: 'SGD',
  wallet: 0,
  hasCurrency: false,
  price: ({ amount }) => readPrice(amount),
  tab: ({ telcoid, telconame }) => ({ id: shown(telcoid), title: shown(telconame) }),
  isUnder: (plan, tab) => shown(plan.telcoid) === shown(tab.telcoid),
  idOf: ({ description }) => description,
  names: { brand: 'telconame', summary: 'description', receipt: 'productcode' },
  number: singaporeNumber,
});
