import { navigate, to } from '../routes';
import { brandScreens } from './brandScreens';
import { uaeNumber, voucher } from './voucher';

export const { Picker, Summary, Receipt } = brandScreens({
  ...voucher('uaeLoad', 'UAE'),
  picker: to('UAE'),
  openSummary: (choice) => navigate('UAESummary', choice),
  currency: 'AED',
  number: uaeNumber,
  buy: ({ uae }, ...purchase) => uae(...purchase),
});
