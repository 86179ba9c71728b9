import { roundedText } from '../../../money';
import { NavigationService } from '../../../navigation/NavigationService';
import { productScreens } from '../components/purchase/productScreens';
import { uaeNumber, voucher } from './voucher';

/** Vouchers of brands in the Emirates. */
export const { Picker, Summary, Receipt } = productScreens({
  ...voucher('uaeLoad', 'UAE'),
  picker: ['UAE'],
  openSummary: (choice) => NavigationService.navigate('UAESummary', choice),

  wallet: 'AED',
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
  fee: 'AED 0.00',
  total: ({ unit_price }) => `AED ${unit_price}`,
  number: uaeNumber,
  buy: ({ uae }, ...purchase) => uae(...purchase),

  receipt: ({ cardType, loadType }, total) => [
    ['Brand', cardType.name],
    ['Product Name', loadType.plancode],
    ['Total Amount', total],
  ],
});
