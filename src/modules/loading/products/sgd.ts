import { shown } from '../../../api/answers';
import { moneyText, roundedText } from '../../../money';
import { productScreens } from '../components/purchase/productScreens';
import { navigate, to } from '../routes';
import { anyNumber, readPrice, voucher } from './voucher';

/** Credit and data of Singapore's telcos, which the member's first wallet pays for. */
export const { Picker, Summary, Receipt } = productScreens({
  ...voucher('sgdLoad', 'SGD'),
  picker: to('SGD'),
  openSummary: (choice) => navigate('SGDSummary', choice),

  wallet: 0,
  price: ({ amount }) => readPrice(amount),
  isTested: true,

  tab: ({ telcoid, telconame }) => ({ id: shown(telcoid), title: shown(telconame) }),
  isUnder: (plan, tab) => shown(plan.telcoid) === shown(tab.telcoid),
  idOf: ({ description }) => description,
  row: ({ amount, productname, description }) => ({
    badge: roundedText(readPrice(amount)),
    title: shown(productname),
    text: shown(description),
  }),

  summary: ({ cardType, loadType }, email) => [
    ['Brand', shown(cardType.telconame)],
    ['Product Name', shown(loadType.description)],
    ['Email', email],
  ],
  fee: 'SGD 0.00',
  total: ({ amount }) => `SGD ${moneyText(readPrice(amount))}`,
  number: anyNumber,
  buy: ({ sgd }, ...purchase) => sgd(...purchase),

  receipt: ({ cardType, loadType }, total) => [
    ['Brand', shown(cardType.telconame)],
    ['Product Name', shown(loadType.productcode)],
    ['Total Amount', total],
  ],
});
