import { moneyText, roundedText } from '../../../money';
import { productScreens } from '../components/purchase/productScreens';
import { navigate, to } from '../routes';
import { uaeNumber, voucher } from './voucher';

/** Credit and data of the Emirates' first telco. */
export const { Picker, Summary, Receipt } = productScreens({
  ...voucher('etisalat', 'ETL', { title: 'Etisalat', category: '4', telcoid: '4' }),
  picker: to('Etisalat'),
  openSummary: (choice) => navigate('EtisalatSummary', choice),

  wallet: 'AED',
  hasCurrency: true,
  price: ({ amount }) => amount,

  isUnder: (plan, tab) => String(plan.telcoid) === String(tab.telcoid),
  idOf: ({ item_code }) => item_code,
  row: ({ amount, productname, description }) => ({
    badge: roundedText(amount),
    title: productname,
    text: description,
  }),

  summary: ({ cardType, loadType }, email) => [
    ['Brand', cardType.title],
    ['Product Name', loadType.description],
    ['Email', email],
  ],
  fee: 'AED 0.00',
  total: ({ amount }) => `AED ${moneyText(amount)}`,
  number: uaeNumber,
  buy: ({ etisalat }, ...purchase) => etisalat(...purchase),

  badge: 'BUY LOAD PREPAID',
  receipt: ({ cardType, loadType }, total) => [
    ['Brand', cardType.title],
    ['Product Name', loadType.productcode],
    ['Total Amount', total],
  ],
});
