import { moneyText, roundedText } from '../../../money';
import { productScreens } from '../components/purchase/productScreens';
import { navigate, to } from '../routes';
import { anyNumber, voucher } from './voucher';

/** Credit and data of Singapore's telcos, which the member's first wallet pays for. */
export const { Picker, Summary, Receipt } = productScreens({
  ...voucher('sgdLoad', 'SGD'),
  picker: to('SGD'),
  openSummary: (choice) => navigate('SGDSummary', choice),

  wallet: 0,
  price: ({ amount }) => amount,

  tab: ({ telcoid = '', telconame = '' }) => ({ id: telcoid, title: telconame }),
  isUnder: (plan, tab) => String(plan.telcoid) === String(tab.telcoid),
  idOf: ({ description }) => description,
  row: ({ amount, productname, description }) => ({
    badge: roundedText(amount),
    title: productname,
    text: description,
  }),

  summary: ({ cardType, loadType }, email) => [
    ['Brand', cardType.telconame],
    ['Product Name', loadType.description],
    ['Email', email],
  ],
  fee: 'SGD 0.00',
  total: ({ amount }) => `SGD ${moneyText(amount)}`,
  number: anyNumber,
  buy: ({ sgd }, ...purchase) => sgd(...purchase),

  receipt: ({ cardType, loadType }, total) => [
    ['Brand', cardType.telconame],
    ['Product Name', loadType.productcode],
    ['Total Amount', total],
  ],
});
