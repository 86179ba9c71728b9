import { maybe, read, record, text, trackingNumber } from '../api/answers';
import { isMereYes } from '../api/heard';
import type { Unclear } from './deeds';
import { accepted } from './sayings';

/** What the servers say of a success. Each of its services has a name of its own for the number. */
const answer = record({
  M: maybe(text),
  RF: trackingNumber,
  TN: trackingNumber,
  TI: trackingNumber,
  T: trackingNumber,
});

/** A yes for who hasn't seen its receipt, with the numbers that stand there. */
export function receiptWords(said: unknown): Unclear {
  const { M = '', RF, TN, TI, T } = read(answer, Object(said));
  const number = TN ?? TI ?? T;
  const lines = [
    isMereYes(M) ? '' : M,
    RF && `Reference Number: ${RF}`,
    number && `Transaction Number: ${number}`,
  ];
  return { message: [accepted, ...lines].filter(Boolean).join('\n') };
}
