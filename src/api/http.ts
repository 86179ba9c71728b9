import { inTime, serverPatience } from '../inTime';
import { send } from '../platform/send';
import { networkFailure, unreadableAnswer } from './RequestError';

export interface Sending extends RequestInit {
  isForGood?: boolean;
}

/** What came back, whatever its status. */
interface HttpAnswer {
  ok: boolean;
  status: number;
  text: string;
}

/** An answer that breaks off is none, nor does one count that comes too late. */
export async function exchange(address: string, request?: Sending): Promise<HttpAnswer> {
  const waiting = new AbortController();
  const asking = ask(address, { ...request, signal: waiting.signal });
  const answer = await inTime(asking, serverPatience).catch(() => undefined);
  if (answer) return answer;
  // Else a phone would send it once it has a network again, when its member may have asked anew.
  waiting.abort();
  throw networkFailure;
}

async function ask(address: string, { isForGood, ...request }: Sending): Promise<HttpAnswer> {
  const response = await send(address, request, isForGood);
  return { ok: response.ok, status: response.status, text: await response.text() };
}

/**
 * What no server of ours writes: a page comes from a network in between, and JSON that can't be read has broken off, which
 * Android doesn't tell.
 */
export const isUnreadable = (text: string) => /^\s*(<|\[?\s*{)/.test(text) && parse(text) === undefined;

export function parse(text: string, otherwise?: unknown) {
  try {
    return unlisted(JSON.parse(text));
  } catch {
    return otherwise;
  }
}

/** Some services put their envelope into a list. Any other list has rows, whose fields mean something else. */
export function unlisted<Answer>(answer: Answer): Answer {
  const isEnvelope = Array.isArray(answer) && answer.length === 1 && Object.hasOwn(Object(answer[0]), 'S');
  return isEnvelope ? answer[0] : answer;
}

/** The same of an answer that must be JSON. */
export function parseAnswer(text: string) {
  const answer = parse(text);
  if (answer === undefined) throw unreadableAnswer;
  return answer;
}
