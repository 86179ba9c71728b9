import { navigate, to } from '../routes';
import { brandScreens } from './brandScreens';
import { anyNumber, voucher } from './voucher';

export const { Picker, Summary, Receipt } = brandScreens({
  ...voucher('qarLoad', 'QATAR'),
  picker: to('QATAR'),
  openSummary: (choice) => navigate('QATARSummary', choice),
  currency: 'QAR',
  number: anyNumber,
  buy: ({ qatar }, ...purchase) => qatar(...purchase),
});
