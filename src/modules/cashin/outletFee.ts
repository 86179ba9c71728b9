import { addMoney, centavos } from '../../money';

/** What an outlet keeps of a cash-in, in pesos. */
export const outletFee = 25;

/** An amount as it was typed, and with the fee. What is no amount counts as none. */
export function withOutletFee(typed = '') {
  const amount = (centavos(typed) || 0) / 100;
  return { amount, total: addMoney(amount, outletFee) };
}
