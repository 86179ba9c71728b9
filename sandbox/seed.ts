import type { Member, Transaction, Wallet } from './World';

export const seedPasswords = { login: 'Velmora#2026', transaction: 'Money#2026' };

/** The services that the network opens to members one by one: a tile that asks for another stays away. */
const flagNames = `
  regular_load special_load prepaid_card etisalat_load uae_load qar_load sgd_load hkd_load
  vudev_to_vudev gcash_send paymaya_send smartmoney_send credit_to_bank_send
  vudev_padala_send western_union_send vudev_cebuana_send
  vudev_padala_payout western_union_payout cebuana_domestic_payout iremit_payout tarvo_cashout
  sgd_fund qatar_fund hkd_fund myr_fund vudev_conversion vudev_convert_to_loadfund forex_rate
  fund_request bills_payment genealogy
`
  .trim()
  .split(/\s+/);

const flags = (isOn: (name: string) => boolean) =>
  Object.fromEntries(flagNames.map((name) => [name, isOn(name) ? 1 : 0]));

const currencies = ['SGD', 'AED', 'QAR', 'HKD', 'USD', 'MYR'];

function wallets(pesos: number, load: number, ...foreign: number[]): Member['wallets'] {
  const wallet = (name: string, balance = 0): Wallet => ({ name, balance: Math.round(balance * 100) });
  const foreignWallets = currencies.map((name, index) => wallet(name, foreign[index]));
  return [wallet('Wallet', pesos), wallet('Load Wallet', load), ...foreignWallets];
}

const passwords = { password: seedPasswords.login, transactionPassword: seedPasswords.transaction };

type Person = Pick<
  Member,
  | 'username'
  | 'password'
  | 'transactionPassword'
  | 'firstName'
  | 'middleName'
  | 'lastName'
  | 'email'
  | 'mobile'
>;

/** A dealer gets all services, a free account none. */
export function newMember(regcode: string, isDealer: boolean, person: Person): Member {
  return {
    ...person,
    regcode,
    userLevel: isDealer ? 1 : 3,
    kyc: { status: '', level: 'BASIC' },
    flags: flags(() => isDealer),
    needsCodes: false,
    wallets: wallets(0, 0),
    transactions: [],
  };
}

export const seedMembers = (): Member[] => [
  {
    ...passwords,
    regcode: 'VLM1002744',
    username: 'dealer',
    firstName: 'MARIA LUISA',
    middleName: 'REYES',
    lastName: 'SANTOS',
    email: 'maria.santos@example.com',
    mobile: '09175550101',
    userLevel: 1,
    kyc: { status: 'APPROVED', level: 'FULLY' },
    flags: flags(() => true),
    needsCodes: false,
    wallets: wallets(125_480.75, 18_250.5, 320, 1_450, 980.25, 2_100, 0, 615.4),
    transactions: pastTransactions(125_480.75 * 100, 340),
  },
  {
    ...passwords,
    regcode: 'VLM2051938',
    username: 'retailer',
    firstName: 'JOSE',
    middleName: 'CRUZ',
    lastName: 'PEÑA',
    email: 'jose.pena@example.com',
    mobile: '09185550102',
    userLevel: 5,
    kyc: { status: 'PENDING', level: 'SEMI' },
    flags: flags((name) =>
      ['vudev_to_vudev', 'gcash_send', 'paymaya_send', 'vudev_convert_to_loadfund'].includes(name),
    ),
    needsCodes: true,
    wallets: wallets(5_000, 750),
    transactions: pastTransactions(5_000 * 100, 12),
  },
  {
    ...passwords,
    // Some forms take no longer codes.
    regcode: 'VLM31072',
    username: 'newphone',
    firstName: 'ANA',
    middleName: '',
    lastName: 'DIZON',
    email: 'ana.dizon@example.com',
    mobile: '09195550103',
    userLevel: 3,
    kyc: { status: '', level: 'BASIC' },
    flags: flags(() => false),
    needsCodes: false,
    activatedDevices: new Set(),
    wallets: wallets(0, 0),
    transactions: [],
  },
  {
    ...passwords,
    regcode: 'VLM40716',
    username: 'center',
    firstName: 'RAMON',
    middleName: 'GARCIA',
    lastName: 'VILLANUEVA',
    email: 'ramon.villanueva@example.com',
    mobile: '09205550104',
    userLevel: 16,
    kyc: { status: 'APPROVED', level: 'FULLY' },
    flags: flags(() => true),
    needsCodes: true,
    wallets: wallets(250_000, 40_000, 900, 2_600, 1_750.5, 3_400, 500, 1_200),
    transactions: pastTransactions(250_000 * 100, 60),
  },
];

const pastKinds = [
  { transType: 'vudev to vudev', charge: 500, sign: -1 },
  { transType: 'vudev to vudev', charge: 0, sign: 1 },
  { transType: 'GCASH', charge: 1500, sign: -1 },
  { transType: 'BILLS PAYMENT', charge: 1000, sign: -1 },
  { transType: 'FUND REQUEST', charge: 0, sign: 1 },
  { transType: 'PAYMAYA', charge: 1500, sign: -1 },
  { transType: 'CONVERT TO LOAD FUND', charge: 0, sign: -1 },
];

/** A history whose balances lead up to the present one, told from the newest backwards. */
export function pastTransactions(balance: number, count: number): Transaction[] {
  const transactions: Transaction[] = [];
  let balanceAfter = Math.round(balance);
  while (transactions.length < count) {
    for (const { transType, charge, sign } of pastKinds) {
      const index = transactions.length;
      const amount = (((index * 7919) % 480) + 20) * 500;
      if (sign > 0 && amount > balanceAfter) continue;
      const balanceBefore = balanceAfter - sign * amount + charge;
      transactions.push({
        trackingNumber: `VP${7_299_999_999 - index * 37}`,
        transType,
        amount,
        charge,
        income: 0,
        balanceBefore,
        balanceAfter,
        createdAt: new Date(Date.now() - (index * 5 + 1) * 3_600_000),
      });
      balanceAfter = balanceBefore;
    }
  }
  return transactions.slice(0, count);
}
