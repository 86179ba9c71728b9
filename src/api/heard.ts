import { saysNothing } from './answers';
import { unlisted } from './http';
import { refusal, type RequestError } from './RequestError';

type Said = Partial<Record<string, unknown>>;

/** The answer, unless it says no. */
export function heard<Answer>(answer: Answer, isForGood?: boolean): Answer {
  const no = refusalIn(answer, isForGood);
  if (no) throw no;
  return answer;
}

/**
 * Servers say no with a good status, too, and the network hands on what its partners refuse within a yes of its own: it
 * is heard wherever it stands. But whoever takes a yes for a no pays again: what is for good is refused by a plain no
 * alone. Nobody knows what was done where a yes stands beside it, or around a mere remark.
 */
export function refusalIn(answer: unknown, isForGood = false): RequestError | undefined {
  const records = recordsIn(answer);
  const expired = records.map(({ M }) => M).find(isExpired);
  if (expired) return { code: 'E_UNAUTHORIZED', message: expired, kind: 'sessionLost' };
  // The answer to a question may tell of another thing's status.
  const no = records.findLast(
    (said, depth) => saysNo(said, depth > 0 && !isForGood) || (isForGood && hasFailed(said.status)),
  );
  if (!no) return undefined;
  const isVerdict = refuses(no) || no.data === null;
  const beside = isVerdict ? records.slice(records.indexOf(no)) : records;
  if (isForGood && beside.some(saysYes)) return refusal(no, allWordsIn(records), true);
  const isFault = codesIn(no).some((code) => Number(code) >= 500);
  const later = laterIn(answer, isForGood);
  const said = later ?? [no, ...records].map(wordsIn).find(Boolean);
  return refusal(no, said, isFault || later !== undefined);
}

/**
 * The words, wherever they stand, of a partner that does later what is for good: they come as a no, though the wallet may have
 * paid.
 */
export const laterIn = (answer: unknown, isForGood = false) =>
  isForGood ? [answer, ...recordsIn(answer)].flatMap(reasonsIn).find(isLater) : undefined;

const isLater = (words: string) =>
  /\btransaction (is )?(still )?(pending|being processed|in pro(cess|gress))/i.test(words);

/** The record that came, and those within it that may have a verdict of their own. */
function recordsIn(answer: unknown): Said[] {
  const said = unlisted(answer);
  if (typeof said !== 'object' || said === null) return [];
  if (Array.isArray(said)) return said.some(isRefusedField) ? [{ errors: said }] : [];
  const { data, DATA }: Said = { ...said };
  return [{ ...said }, ...recordsIn(data), ...recordsIn(DATA)];
}

const isRefusedField = (item: unknown) => ['param', 'msg'].every((name) => Object.hasOwn(Object(item), name));

function saysNo(said: Said, isPartners: boolean) {
  if (refuses(said)) return true;
  // Around it, 200 is that of the network. A partner that says it itself may fill in the rest as it likes.
  return !(isPartners && isGood(said.code)) && [said.error, said.Error, said.errors].some(isFilledIn);
}

const refuses = (said: Said) =>
  isNo(said.S) ||
  isNo(said.success) ||
  codesIn(said).some((code) => Number(code) >= 400 && Number(code) < 600);

const codesIn = ({ code, statusCode, status }: Said) => [code, statusCode, status];

/** Whether a status means that nothing was done. Most others, such as "PENDING", mean neither that nor a yes. */
export const hasFailed = (status: unknown) =>
  /^\s*(false|fail|error|declin|reject|refus)/i.test(String(status));

const saysYes = (said: Said) =>
  [said.S, said.success].some(isFilledIn) || codesIn(said).some(isGood) || reasonsIn(said).some(isMereYes);

/** Whether an answer says yes, whatever else it says. */
export const hasYes = (answer: unknown) => recordsIn(answer).some(saysYes);

const isNo = (said: unknown) => /^\s*(0+|false)\s*$/i.test(String(said));
const isFilledIn = (said: unknown) => !saysNothing(said) && !isNo(said);
const isGood = (code: unknown) => Number(code) >= 200 && Number(code) < 300;

/** A session may be lost with a yes, too. */
const isExpired = (M: unknown): M is string =>
  typeof M === 'string' && /CLIENT AND SERVER OUT-OF-SYNC\. PLEASE LOG IN AGAIN\.|Session expired/.test(M);

/** What a server says beside its verdict. A mere yes around a partner's no only says that it was handed on. */
export const wordsIn = (answer: unknown) => reasonsIn(answer).find((words) => !isMereYes(words));

const allWordsIn = (records: Said[]) =>
  [...new Set(records.flatMap(reasonsIn))].filter((words) => !isMereYes(words)).join('; ') || undefined;

export const isMereYes = (words: string) => /^(success|(ok|done|created)\W*$)/i.test(words);

/** A reason may stand under several names, or in a list of refused fields. It is always a text, since pages draw it. */
function reasonsIn(said: unknown): string[] {
  if (typeof said === 'string') return said.trim() ? [said.trim()] : [];
  if (Array.isArray(said)) return said.flatMap(reasonsIn);
  if (typeof said !== 'object' || said === null) return [];
  const { param, msg, responseMsg, M, message, Error, error, errors }: Said = { ...said };
  const field = [param, msg].filter(Boolean).join(' ');
  const fields = typeof errors === 'string' ? errors : Object.values(errors ?? {});
  return [responseMsg, field, M, message, Error, error, fields].flatMap(reasonsIn);
}
