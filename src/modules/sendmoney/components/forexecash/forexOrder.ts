import { draft } from '../../../../store/draft';
import type { CurrencyRate } from '../../requests/forex';

/** What a client brings, until it is sent. */
export const forexOrder = draft({
  regcode: '',
  sourceType: '',
  /** A currency is chosen once its rate is known. */
  currency: undefined as CurrencyRate | undefined,
  amount: '',
});
