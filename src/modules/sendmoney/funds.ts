import { fundScreens } from './components/fund/fundScreens';

export const sgd = fundScreens({
  form: 'SgdFund',
  currency: 'SGD',
  badge: 'SGD FUND TRANSFER',
  needsCode: true,
});

/** No menu opens it, since its action is that of the Singapore dollars. */
export const aed = fundScreens({
  form: 'AedFund',
  currency: 'AED',
  badge: 'AED FUND TRANSFER',
  needsCode: false,
});

export const qatar = fundScreens({
  form: 'QatarFund',
  currency: 'QAR',
  name: 'QATAR',
  badge: 'FUND TRANSFER',
  needsCode: true,
});

export const hkd = fundScreens({
  form: 'HkdFund',
  currency: 'HKD',
  badge: 'HKD FUND TRANSFER',
  needsCode: true,
});

export const myr = fundScreens({
  form: 'MyrFund',
  currency: 'MYR',
  badge: 'FUND TRANSFER',
  needsCode: false,
});
