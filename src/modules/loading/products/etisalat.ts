import { shown } from '../../../api/answers';
import { moneyText, roundedText } from '../../../money';
import { productScreens } from '../components/purchase/productScreens';
import { navigate, to } from '../routes';
import { readPrice, uaeNumber, voucher } from './voucher';

/** Credit and data of the Emirates' first telco. */
export const { Picker, Summary, Receipt } = productScreens({
  ...voucher('etisalat', 'ETL', { title: 'Etisalat', category: '4', telcoid: '4' }),
  picker: to('Etisalat'),
  openSummary: (choice) => navigate('EtisalatSummary', choice),

  wallet: 'AED',
  hasCurrency: true,
  price: ({ amount }) => readPrice(amount),
  isTested: true,

  isUnder: (plan, tab) => shown(plan.telcoid) === shown(tab.telcoid),
  idOf: ({ item_code }) => item_code,
  row: ({ amount, productname, description }) => ({
    badge: roundedText(readPrice(amount)),
    title: shown(productname),
    text: shown(description),
  }),

  summary: ({ cardType, loadType }, email) => [
    ['Brand', shown(cardType.title)],
    ['Product Name', shown(loadType.description)],
    ['Email', email],
  ],
  fee: 'AED 0.00',
  total: ({ amount }) => `AED ${moneyText(readPrice(amount))}`,
  number: uaeNumber,
  buy: ({ etisalat }, ...purchase) => etisalat(...purchase),

  badge: 'BUY LOAD PREPAID',
  receipt: ({ cardType, loadType }, total) => [
    ['Brand', shown(cardType.title)],
    ['Product Name', shown(loadType.productcode)],
    ['Total Amount', total],
  ],
});
