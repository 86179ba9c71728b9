import type { ForeignCurrency } from '../../requests/forex';
import type { FundForm } from '../../routes';

/** All that the way out of one foreign wallet has of its own. */
export interface Fund {
  form: FundForm;
  /** its place in the member's list */
  wallet: number;
  currency: ForeignCurrency;
  /** how the receipt names it, if not by its currency */
  name?: string;
  badge: string;
  needsCode: boolean;
}
