import { AppConfig } from '../../AppConfig';

/** An account into which members pay. */
export interface DepositChannel {
  name: string;
  accountNumber: string;
  bankAccountName: string;
}

/** How many pesos one deposit may have. */
export const depositRange = { least: 100, most: 50_000, text: '₱100 - ₱50,000' };

const { bdo, securityBank, holder } = AppConfig.depositAccounts;

export const banks = [channel('BDO'), channel('SECURITY BANK', securityBank)];

export const wallets = ['ALIPAY', 'COINS', 'GCASH', 'GRABPAY', 'PAYMAYA', 'WECHAT', 'SHOPEEPAY'].map((name) =>
  channel(name),
);

export const cards = [
  ...banks,
  ...['BANCNET', 'BPI', 'PNB', 'ZARO', 'LANDBANK', 'UBP'].map((name) => channel(name)),
];

function channel(name: string, accountNumber = bdo): DepositChannel {
  return { name, accountNumber, bankAccountName: holder };
}
