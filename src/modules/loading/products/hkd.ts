import { moneyText } from '../../../money';
import { productScreens } from '../components/purchase/productScreens';
import { navigate, to } from '../routes';
import { anyNumber, voucher } from './voucher';

/** Credit of Hong Kong's telcos. Only the server tests the balance. */
export const { Picker, Summary, Receipt } = productScreens({
  ...voucher('hkdLoad', 'HKD', { title: 'HKD', currency: 'HKD', telcoid: '4' }),
  picker: to('HKD'),
  openSummary: (choice) => navigate('HKDSummary', choice),

  wallet: 'HKD',
  hasCurrency: true,

  isUnder: (plan, tab) => plan.currency === tab.currency,
  idOf: ({ productcode }) => productcode,
  row: ({ productname, description }) => ({ title: productname, text: description }),

  summary: ({ cardType, loadType }, email) => [
    ['Brand', cardType.title],
    ['Product Name', loadType.productname],
    ['Email', email],
  ],
  fee: 'HKD 0.00',
  total: ({ amount }) => `HKD ${moneyText(amount)}`,
  number: anyNumber,
  buy: ({ hkd }, ...purchase) => hkd(...purchase),

  receipt: ({ cardType, loadType }, total) => [
    ['Brand', cardType.title],
    ['Product Name', loadType.productname],
    ['Total Amount', total],
  ],
});
