import { centavos } from '../../../../money';

/** An income that the member turns into money. */
export interface Payout {
  /** 1 makes network income e-cash, 3 makes MLM income a cheque */
  type: 1 | 3;
}

export const titles = {
  1: 'Convert Available Balance to vUdev',
  3: 'Convert Available Balance to Cheque(MLM)',
};

/** What the member gets: e-cash costs a tenth and 25 pesos, a cheque nothing. */
export const converted = (type: Payout['type'], amount: string) =>
  type === 1 ? String((Math.round(centavos(amount) * 0.9) - 2500) / 100) : amount;
