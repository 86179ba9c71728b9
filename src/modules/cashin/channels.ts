import { AppConfig } from '../../api/AppConfig';

/** An account into which members pay. */
export interface DepositChannel {
  name: string;
  accountNumber: string;
  bankAccountName: string;
}

const { bdo, securityBank, holder } = AppConfig.depositAccounts;
const paidInto = (accountNumber: string) => (name: string) => ({
  name,
  accountNumber,
  bankAccountName: holder,
});

export const banks: DepositChannel[] = [paidInto(bdo)('BDO'), paidInto(securityBank)('SECURITY BANK')];

export const wallets: DepositChannel[] = [
  'ALIPAY',
  'COINS',
  'GCASH',
  'GRABPAY',
  'PAYMAYA',
  'WECHAT',
  'SHOPEEPAY',
].map(paidInto(bdo));

export const cards: DepositChannel[] = [
  ...banks,
  ...['BANCNET', 'BPI', 'PNB', 'ZARO', 'LANDBANK', 'UBP'].map(paidInto(bdo)),
];
