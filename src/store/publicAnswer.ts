import { toRequestError } from '../api/RequestError';
import { RestApi } from '../api/RestApi';
import type { Answer } from './request';

/** For `useRequest`: what an open address answers, to anybody. No slice keeps it. */
export async function publicAnswer<Reply>(address: string, read: (answer: unknown) => Reply): Answer<Reply> {
  try {
    return { reply: read(await RestApi.get(address)) };
  } catch (caught) {
    return { error: toRequestError(caught) };
  }
}
