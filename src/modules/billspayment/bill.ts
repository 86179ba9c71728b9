import { addMoney, centavos, type Amount } from '../../money';
import type { BillerField, Entries } from './billerFields';
import type { Biller } from './billers';

/** One bill, filled in and ready to be paid. */
export interface Bill {
  biller: Biller;
  fields: BillerField[];
  entries: Entries;
  /** The biller shall stand among the saved ones once it is paid. */
  isForSave?: boolean;
}

export interface PaidBill extends Bill {
  /** the member who paid */
  regcode: string;
  /** with the fee */
  total: number;
  trackingno: string;
  /** what the peso wallet holds now */
  balanceAfterSender?: number | string;
  createdAt: string;
}

/** What the phone remembers of every payment: enough for a row, and nothing of the customer's account. */
export interface RecentPayment {
  /** the member who paid, and alone sees it */
  regcode: string;
  billerDesc?: string;
  billerGroup?: string;
  amount?: Amount;
  createdAt: string;
}

/** A biller that the member pays again without typing. */
export interface SavedBiller extends Biller {
  /** the member who saved it, and alone sees it */
  regcode: string;
  entries: Entries;
}

export const recentOf = ({ regcode, biller, entries, createdAt }: PaidBill): RecentPayment => ({
  regcode,
  billerDesc: biller.billerDesc,
  billerGroup: biller.billerGroup,
  amount: entries.amount,
  createdAt,
});

export const savedOf = ({ regcode, biller, entries }: PaidBill): SavedBiller => ({
  ...biller,
  regcode,
  entries,
});

/** What the bill costs today, with the fee. A saved biller still has the fee of its own day. */
export function costOf({ biller, entries }: Bill, catalogue: readonly Biller[]) {
  const listed = catalogue.find(({ billerCode }) => billerCode === biller.billerCode);
  const fee = (centavos((listed ?? biller).transFee) || 0) / 100;
  return { fee, total: addMoney(entries.amount, fee) };
}
