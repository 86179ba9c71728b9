import { saysNothing } from './answers';
import { reasonIn, refusal, type RequestError } from './RequestError';

type Said = Partial<Record<string, unknown>>;

/** The answer, unless it says no. */
export function heard<Answer>(answer: Answer): Answer {
  const no = refusalIn(answer);
  if (no) throw no;
  return answer;
}

/**
 * Servers say no with a good status, too, and the network hands on what its partners refuse within a yes of its own: it
 * is heard wherever it stands.
 */
export function refusalIn(answer: unknown): RequestError | undefined {
  const records = recordsIn(answer);
  const expired = records.map(({ M }) => M).find(isExpired);
  if (expired) return { code: 'E_UNAUTHORIZED', message: expired, kind: 'sessionLost' };
  const no = records.findLast(saysNo);
  return no && refusal(no, Number(no.code), [no, ...records].map(wordsIn).find(Boolean));
}

/** The record that came, and those within it that may have a verdict of their own. */
function recordsIn(answer: unknown): Said[] {
  if (Array.isArray(answer)) {
    // Some services put their envelope into a list. Any other list has rows, whose fields mean something else.
    const isEnvelope = answer.length === 1 && Object.hasOwn(Object(answer[0]), 'S');
    return isEnvelope ? recordsIn(answer[0]) : [];
  }
  if (typeof answer !== 'object' || answer === null) return [];
  const { data, DATA }: Said = { ...answer };
  return [{ ...answer }, ...recordsIn(data), ...recordsIn(DATA)];
}

function saysNo({ S, success, code, error, errors }: Said, depth: number) {
  const status = Number(code);
  if (isNo(S) || isNo(success) || (status >= 400 && status < 600)) return true;
  // Around it, 200 is that of the network. A partner that says it itself may fill in the rest as it likes.
  const isPartnersYes = depth > 0 && status >= 200 && status < 300;
  return !isPartnersYes && [error, errors].some((said) => !saysNothing(said) && !isNo(said));
}

const isNo = (said: unknown) => /^\s*(0+|false)\s*$/i.test(String(said));

/** A session may be lost with a yes, too. */
const isExpired = (M: unknown): M is string =>
  typeof M === 'string' && /CLIENT AND SERVER OUT-OF-SYNC\. PLEASE LOG IN AGAIN\.|Session expired/.test(M);

/** What a server says beside its verdict. A mere yes around a partner's no only says that it was handed on. */
export function wordsIn(answer: unknown) {
  const words = reasonIn(answer);
  return words && !isMereYes(words) ? words : undefined;
}

export const isMereYes = (words: string) => /^(success|(ok|done|created)\W*$)/i.test(words);
