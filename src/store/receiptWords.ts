import { maybe, read, record, text, trackingNumber } from '../api/answers';
import { isMereYes } from '../api/heard';
import type { Fact } from './deed';

/** What the servers say of a success. Each of its services has a name of its own for the number. */
const answer = record({
  M: maybe(text),
  RF: trackingNumber,
  TN: trackingNumber,
  TI: trackingNumber,
  T: trackingNumber,
});

/** What a success says to who hasn't seen its receipt. The numbers alone are left to the next visitor of a browser. */
export type Receipt = Pick<Fact, 'message' | 'reference' | 'transaction'>;

/** A yes, with the numbers that stand on the receipt. */
export function receiptWords(said: unknown): Receipt {
  const { M = '', RF: reference, TN, TI, T } = read(answer, Object(said));
  const numbers = { reference, transaction: TN ?? TI ?? T };
  return { message: acceptedWith(numbers, isMereYes(M) ? '' : M), ...numbers };
}

export const acceptedWith = ({ reference, transaction }: Receipt, remark = '') =>
  [
    'This was accepted.',
    remark,
    reference && `Reference Number: ${reference}`,
    transaction && `Transaction Number: ${transaction}`,
  ]
    .filter(Boolean)
    .join('\n');
