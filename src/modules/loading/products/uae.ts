import { NavigationService } from '../../../navigation/NavigationService';
import { brandScreens } from './brandScreens';
import { uaeNumber, voucher } from './voucher';

export const { Picker, Summary, Receipt } = brandScreens({
  ...voucher('uaeLoad', 'UAE'),
  picker: ['UAE'],
  openSummary: (choice) => NavigationService.navigate('UAESummary', choice),
  currency: 'AED',
  number: uaeNumber,
  buy: ({ uae }, ...purchase) => uae(...purchase),
});
