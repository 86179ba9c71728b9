import { shown } from '../../../api/answers';
import { moneyText } from '../../../money';
import { productScreens } from '../components/purchase/productScreens';
import type { VoucherPlan } from '../requests/vouchers';
import { navigate, to } from '../routes';
import { anyNumber, readPrice, voucher } from './voucher';

/** Credit of Hong Kong's telcos. Only the server tests the balance, and it may name the price like either other kind. */
export const { Picker, Summary, Receipt } = productScreens({
  ...voucher('hkdLoad', 'HKD', { title: 'HKD', currency: 'HKD', telcoid: '4' }, 'D'),
  picker: to('HKD'),
  openSummary: (choice) => navigate('HKDSummary', choice),

  wallet: 'HKD',
  hasCurrency: true,

  price,

  isUnder: (plan, tab) => shown(plan.currency) === tab.currency,
  idOf: ({ productcode }) => productcode,
  row: ({ productname, description }) => ({ title: shown(productname), text: shown(description) }),

  summary: ({ cardType, loadType }, email) => [
    ['Brand', shown(cardType.title)],
    ['Product Name', shown(loadType.productname)],
    ['Email', email],
  ],
  fee: 'HKD 0.00',
  total: (plan) => `HKD ${moneyText(price(plan))}`,
  number: anyNumber,
  buy: ({ hkd }, ...purchase) => hkd(...purchase),

  receipt: ({ cardType, loadType }, total) => [
    ['Brand', shown(cardType.title)],
    ['Product Name', shown(loadType.productname)],
    ['Total Amount', total],
  ],
});

function price({ amount, unit_price }: VoucherPlan) {
  return readPrice(amount) ?? readPrice(unit_price);
}
