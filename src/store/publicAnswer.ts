import { saysNothing } from '../api/answers';
import { heard } from '../api/heard';
import { toRequestError, unreadableAnswer } from '../api/RequestError';
import { RestApi } from '../api/RestApi';
import { PlainReply } from '../api/RestRequest';
import type { Running } from './request';

/** For `useRequest`: what an open address answers, to anybody. No slice keeps it. */
export async function publicAnswer<Reply>(address: string, read: (answer: unknown) => Reply): Running<Reply> {
  try {
    const answer = await RestApi.get(address);
    // An empty list is one, nothing at all is none.
    const isMissing = answer instanceof PlainReply || (saysNothing(answer) && !Array.isArray(answer));
    return isMissing ? { error: unreadableAnswer } : { reply: read(heard(answer)) };
  } catch (caught) {
    return { error: toRequestError(caught) };
  }
}
