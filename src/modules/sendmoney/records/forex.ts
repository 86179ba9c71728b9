import type { Amount } from '../../../money';

/** What goes from a foreign wallet to the same one of another member. */
export interface FundOrder {
  /** the other member's code */
  d_regcode: string;
  amount: string;
}

export interface SentFund extends FundOrder {
  message?: string;
  /** what the wallet holds now */
  balance?: Amount;
  trackingno?: string;
}

export interface ForexOrder {
  /** the dealer who gets the money */
  clientregcode: string;
  sourcetype: string;
  currency: string;
  amount: string;
  rate: Amount;
}

/** Its fees are in the order's currency. */
export interface ForexQuote extends ForexOrder {
  sysfee: Amount;
  charge: Amount;
}

export interface SentForex {
  clientregcode: string;
  /** with its currency */
  total: string;
  trackingno?: string;
}

export interface Converted {
  message?: string;
  trackingno?: string;
}
