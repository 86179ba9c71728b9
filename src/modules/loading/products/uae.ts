import { navigate, to } from '../routes';
import { brandScreens } from './brandScreens';
import { uaeNumber } from './voucherScreens';

export const { Picker, Summary, Receipt } = brandScreens({
  word: 'uaeLoad',
  tag: 'UAE',
  picker: to('UAE'),
  openSummary: (choice) => navigate('UAESummary', choice),
  currency: 'AED',
  number: uaeNumber,
  buy: ({ uae }, ...purchase) => uae(...purchase),
});
