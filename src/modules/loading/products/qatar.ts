import { NavigationService } from '../../../navigation/NavigationService';
import { brandScreens } from './brandScreens';
import { anyNumber, voucher } from './voucher';

export const { Picker, Summary, Receipt } = brandScreens({
  ...voucher('qarLoad', 'QATAR'),
  picker: ['QATAR'],
  openSummary: (choice) => NavigationService.navigate('QATARSummary', choice),
  currency: 'QAR',
  number: anyNumber,
  buy: ({ qatar }, ...purchase) => qatar(...purchase),
});
