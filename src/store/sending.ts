import { networkFailure, toRequestError, type RequestError } from '../api/RequestError';
import { inTime, serverPatience } from '../inTime';
import type { RequestRow } from './requestRow';

export interface Failure {
  error: RequestError & { message: string };
  /** It went out, and may have been done all the same. */
  isLost: boolean;
}

interface Asker<Kept, Reply, Told> {
  /** The session in which it was asked for goes on: nothing is done behind a closed door. */
  isThere: () => boolean;
  /** All is there that travels. */
  onFields: () => void;
  /** Whatever breaks here counts as no answer. */
  onAnswer: (kept: Kept, reply: Reply) => Told;
}

/** Builds what travels, sends it, and hands over the answer. It never rejects. */
export async function send<
  Args extends unknown[],
  Sent extends object,
  Reply extends object,
  Kept,
  Told extends object,
>(
  row: RequestRow<Args, Sent, Reply, Kept, string>,
  args: Args,
  { isThere, onFields, onAnswer }: Asker<Kept, Reply, Told>,
): Promise<Told | Failure> {
  let isSent = false;
  try {
    const fields = await answered(Promise.resolve(row.fields(...args)));
    onFields();
    if (!isThere()) throw signedOut;
    isSent = true;
    const reply = await answered(row.via(fields, Boolean(row.done), ...args));
    return onAnswer(keptOf(row.keep, reply, fields, ...args), reply);
  } catch (caught) {
    const error = toRequestError(caught);
    return { error, isLost: isSent && error.kind === 'unanswered' };
  }
}

export const signedOut: RequestError = { message: 'This was not sent, since your session had ended.' };

async function answered<Result extends object>(step: Promise<Result>) {
  const result = await inTime(step, serverPatience);
  if (result === undefined) throw networkFailure;
  return result;
}

type Keep<Answer extends unknown[], Kept> = ((...answer: Answer) => Kept) | undefined;

function keptOf<Answer extends unknown[], Kept>(keep: Keep<Answer, Kept>, ...answer: Answer): Kept;
function keptOf(keep: Keep<unknown[], unknown>, ...answer: unknown[]) {
  return keep ? keep(...answer) : answer[0];
}
