import type { Answer } from '../../../../store/request';
import type { ForeignCurrency, FundOrder, SentFund } from '../../requests/forex';
import type { useActions } from '../../requests';

/** All that the way out of one foreign wallet has of its own. */
export interface Fund {
  form: 'AedFund' | 'QatarFund' | 'SgdFund' | 'HkdFund' | 'MyrFund';
  /** its place in the member's list */
  wallet: number;
  currency: ForeignCurrency;
  /** how the receipt names it, if not by its currency */
  name?: string;
  badge: string;
  needsCode: boolean;
  send: (actions: ReturnType<typeof useActions>) => SendFund;
}

type SendFund = (order: FundOrder, password: string) => Answer<SentFund>;
