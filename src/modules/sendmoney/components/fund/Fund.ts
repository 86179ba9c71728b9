import type { Currency } from '../../../../currencies';
import type { FundForm } from '../../routes';

/** All that the way out of one foreign wallet has of its own. */
export interface Fund {
  form: FundForm;
  currency: Currency;
  /** how the receipt names it, if not by its currency */
  name?: string;
  badge: string;
  needsCode: boolean;
}
