import { draft } from '../../../../store/draft';
import type { CurrencyRate } from '../../requests/forex';

interface ForexEntries {
  regcode: string;
  sourceType: string;
  /** A currency is chosen once its rate is known. */
  currency: CurrencyRate | undefined;
  amount: string;
}

/** What a client brings, until it is sent. */
export const forexOrder = draft<ForexEntries>({
  regcode: '',
  sourceType: '',
  currency: undefined,
  amount: '',
});
