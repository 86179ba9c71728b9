import type { Fund } from './Fund';
import { FundForm } from './FundForm';
import { FundReceipt } from './FundReceipt';

/** The two screens of a foreign wallet. */
export function fundScreens(fund: Fund) {
  return {
    Form: () => <FundForm fund={fund} />,
    Receipt: () => <FundReceipt fund={fund} />,
  };
}
