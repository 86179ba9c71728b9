/** An amount in pesos, as a member types it or a server sends it: 1500, '1,500.5', 'PHP 1,500.50'. */
export type Amount = number | string | null | undefined;

/** Whole centavos, in which amounts can be added and compared exactly. NaN for what is no amount. */
export function centavos(amount: Amount): number {
  const pesos = typeof amount === 'string' ? Number(amount.replace(/PHP|,/g, '')) : (amount ?? 0);
  return Math.round(pesos * 100);
}

export function addMoney(...amounts: Amount[]): number {
  return amounts.reduce<number>((total, amount) => total + centavos(amount), 0) / 100;
}

/** What an amount of another currency is worth, at a rate of pesos for each of its units. */
export const inPesos = (amount: Amount, rate: Amount) =>
  Math.round(centavos(amount) * Number(rate)) / 100 || 0;

/**
 * "1,500.00"; what is no amount is shown as it came, since 0.00 would be a claim. A point alone is one that is being
 * typed.
 */
export function moneyText(amount: Amount): string {
  const total = amount === '.' ? 0 : centavos(amount);
  if (!Number.isFinite(total)) return String(amount);
  const text = (Math.abs(total) / 100).toFixed(2).replace(/\B(?=(\d{3})+\.)/g, ',');
  return total < 0 ? `-${text}` : text;
}

/** "PHP 1,500.00" */
export const pesos = (amount: Amount) => `PHP ${moneyText(amount)}`;

/** Only wallets of foreign money are named by their currency. */
export const currencyOf = (wallet = '') => (/^[A-Z]{3}$/.test(wallet) ? wallet : 'PHP');

/** "1,500": the nearest whole amount, where there is little room. */
export function roundedText(amount: Amount): string {
  const total = centavos(amount);
  return Number.isFinite(total) ? moneyText(Math.round(total / 100)).replace('.00', '') : String(amount);
}
