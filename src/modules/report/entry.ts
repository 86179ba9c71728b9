import { manila } from '../../manila';
import { addMoney, moneyText } from '../../money';
import type { ReportEntry } from './requests';

/** What a transaction cost with its charge, in its own currency. */
export function totalOf({ amount, charge }: ReportEntry) {
  const total = amount ? addMoney(amount, charge) : NaN;
  return Number.isFinite(total) ? moneyText(total) : '—';
}

export function momentOf({ createdAt }: ReportEntry) {
  const moment = manila(createdAt);
  return moment.isValid() ? moment : undefined;
}
