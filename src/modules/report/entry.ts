import { currencies, currencyCodes } from '../../currencies';
import { addMoney, centavos, moneyText } from '../../money';
import type { WalletEntry } from '../../store/wallets';
import type { ReportEntry } from './requests';

/** What a transaction cost with its charge, in its own currency. */
export function totalOf({ amount, charge }: ReportEntry) {
  const total = amount ? addMoney(amount, charge) : NaN;
  return Number.isFinite(total) ? moneyText(total) : '—';
}

/**
 * The currency of each entry, the newest first. The server doesn't name the wallet that has changed, but its balance leads
 * back to it from that of today. Where the balances don't tell, the transaction's type has to.
 */
export function currenciesOf(entries: readonly ReportEntry[], wallets: readonly WalletEntry[]) {
  const balances = wallets.map(({ name, balance }) => ({
    currency: name in currencies ? name : 'PHP',
    balance: centavos(balance),
  }));
  return entries.map(({ transType = '', balanceBefore, balanceAfter }) => {
    const named = currencyCodes.find((code) => currencies[code].words.test(transType)) ?? 'PHP';
    const changed = balances.filter(({ balance }) => balanceAfter && balance === centavos(balanceAfter));
    const wallet = changed.length > 1 ? changed.find(({ currency }) => currency === named) : changed[0];
    if (wallet) wallet.balance = centavos(balanceBefore);
    return wallet?.currency ?? named;
  });
}
