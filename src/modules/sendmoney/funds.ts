import { fundScreens } from './components/fund/fundScreens';

export const sgd = fundScreens({
  form: 'SgdFund',
  wallet: 2,
  currency: 'SGD',
  badge: 'SGD FUND TRANSFER',
  needsCode: true,
});

/** No menu opens it, since its action is that of the Singapore dollars. */
export const aed = fundScreens({
  form: 'AedFund',
  wallet: 3,
  currency: 'AED',
  badge: 'AED FUND TRANSFER',
  needsCode: false,
});

export const qatar = fundScreens({
  form: 'QatarFund',
  wallet: 4,
  currency: 'QAR',
  name: 'QATAR',
  badge: 'FUND TRANSFER',
  needsCode: true,
});

export const hkd = fundScreens({
  form: 'HkdFund',
  wallet: 5,
  currency: 'HKD',
  badge: 'HKD FUND TRANSFER',
  needsCode: true,
});

export const myr = fundScreens({
  form: 'MyrFund',
  wallet: 7,
  currency: 'MYR',
  badge: 'FUND TRANSFER',
  needsCode: false,
});
