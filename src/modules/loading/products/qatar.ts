import { navigate, to } from '../routes';
import { brandScreens } from './brandScreens';

export const { Picker, Summary, Receipt } = brandScreens({
  word: 'qarLoad',
  tag: 'QATAR',
  picker: to('QATAR'),
  openSummary: (choice) => navigate('QATARSummary', choice),
  currency: 'QAR',
  buy: ({ qatar }, ...purchase) => qatar(...purchase),
});
