import { amount, maybe, text, words, type Answered } from '../../api/answers';
import { addMoney, pesos } from '../../money';
import type { DeedName } from '../../store/deedName';
import { blankEntries, entries, kindOf, shownEntry, type BillerField, type Entries } from './billerFields';
import { biller, type Biller } from './billers';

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
  trackingno?: string;
  /** what the peso wallet holds now */
  balanceAfterSender?: number | string;
  createdAt: string;
}

/** What the phone remembers of every payment: enough for a row, and nothing of the customer's account. */
export type RecentPayment = Answered<typeof recentPayment>;
export const recentPayment = {
  /** the member who paid, and alone sees it */
  regcode: text,
  billerDesc: maybe(text),
  billerGroup: maybe(text),
  amount: maybe(amount),
  createdAt: words,
};

/** A biller that the member pays again without typing. */
export type SavedBiller = Answered<typeof savedBiller>;
export const savedBiller = {
  ...biller,
  /** the member who saved it, and alone sees it */
  regcode: text,
  entries,
};

export const recentOf = ({ regcode, biller, entries, createdAt }: PaidBill): RecentPayment => ({
  regcode,
  billerDesc: biller.billerDesc,
  billerGroup: biller.billerGroup,
  amount: entries.amount,
  createdAt,
});

export const savedOf = ({ regcode, biller, fields, entries }: PaidBill): SavedBiller => ({
  ...biller,
  regcode,
  entries: { ...entries, ...blankEntries(fields.filter((field) => !kindOf(field).saved)) },
});

/** What the bill costs by the catalogue of the moment: nobody is paid who isn't in it any more. */
export function costOf({ biller, entries }: Bill, catalogue: readonly Biller[]) {
  const listed = catalogue.find(({ billerCode }) => String(billerCode) === String(biller.billerCode));
  return listed && { fee: listed.transFee, total: addMoney(entries.amount, listed.transFee) };
}

/**
 * Tells a bill from others by its choices and numbers: the names beside them may be written in many ways. When it is due
 * may change.
 */
export function billName({ biller, fields, entries }: Bill): DeedName {
  const said = fields
    .map((field) => ({ ...field, ...kindOf(field), entry: shownEntry(field, entries) }))
    .filter(({ fieldName, input }) => fieldName !== 'amount' && input !== 'date');
  const hasNumber = said.some(({ entry }) => /\d/.test(entry));
  const telling = said.filter(({ input, entry }) => input === 'choice' || !hasNumber || /\d/.test(entry));
  return {
    service: biller.billerDesc ?? biller.billerName,
    whom: telling.map(({ entry }) => entry).join(', '),
    sum: pesos(entries.amount),
    what: ['Bill', biller.billerCode, pesos(entries.amount)],
  };
}
