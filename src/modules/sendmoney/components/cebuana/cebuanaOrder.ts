import { draft } from '../../../../store/draft';
import type { CebuanaCurrency } from '../../requests/cebuana';

export const currencyRow = (currency: CebuanaCurrency) => ({
  ...currency,
  id: currency.CUR_ID,
  description: currency.CUR_DESC,
});

/** What a send needs besides the two people. */
export const cebuanaOrder = draft({
  currency: undefined as ReturnType<typeof currencyRow> | undefined,
  amount: '',
});
