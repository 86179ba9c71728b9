import { roundedText } from '../../../money';
import { NavigationService } from '../../../navigation/NavigationService';
import { productScreens } from '../components/purchase/productScreens';
import { anyNumber, voucher } from './voucher';

/** Vouchers of brands in Qatar. */
export const { Picker, Summary, Receipt } = productScreens({
  ...voucher('qarLoad', 'QATAR'),
  picker: ['QATAR'],
  openSummary: (choice) => NavigationService.navigate('QATARSummary', choice),

  wallet: 'QAR',
  hasCurrency: true,
  price: ({ unit_price }) => unit_price,

  tab: ({ id = '', name = '' }) => ({ id, title: name }),
  isUnder: ({ brand_id }, { id }) => String(brand_id) === String(id),
  idOf: ({ description }) => description,
  row: ({ unit_price, productname, description }) => ({
    badge: roundedText(unit_price),
    title: productname,
    text: description,
  }),

  summary: ({ cardType, loadType }, email) => [
    ['Brand', cardType.name],
    ['Product Name', loadType.description],
    ['Email', email],
  ],
  fee: 'QAR 0.00',
  total: ({ unit_price }) => `QAR ${unit_price}`,
  number: anyNumber,
  buy: ({ qatar }, ...purchase) => qatar(...purchase),

  receipt: ({ cardType, loadType }, total) => [
    ['Brand', cardType.name],
    ['Product Name', loadType.plancode],
    ['Total Amount', total],
  ],
});
