import { object } from 'valibot';

import { deviceId } from '../platform/device';
import { maybe, read, text, type Entries } from './answers';
import { unreadableAnswer } from './RequestError';
import { RestApi } from './RestApi';
import { replyWithoutBody } from './RestRequest';
import { ServerActionApi, type ServerActionRequest } from './ServerActionApi';

// Each takes what the answer must hold, by the names in `answers.ts`.

/** A server action that the caller's record names. */
export function namedAction<Fields extends Entries>(answer: Fields) {
  const envelope = over({ S: maybe(text), M: maybe(text) }, answer);
  return road(async (request: ServerActionRequest) => {
    const { code, data } = await ServerActionApi.apicallback(request);
    return { code, data: read(envelope, data) };
  });
}

/** A server action. The device and the action's name follow the fields, unless these have given them a place. */
export function action<Fields extends Entries>(actionId: string, answer: Fields) {
  const send = namedAction(answer);
  return road((fields: object) => send({ ...fields, dev_id: deviceId(), actionId }));
}

/** A REST request with a JSON body. */
export function post<Fields extends Entries>(path: string, answer: Fields) {
  return road(async (fields: object) => readReply(await RestApi.callPost(path, fields), answer));
}

export function get<Fields extends Entries>(path: string, answer: Fields) {
  return road(async (_fields: object) => readReply(await RestApi.callGet(path), answer));
}

/** Where only a certain `code` means yes, another one is a refusal, though it came with a good status. */
function readReply<Fields extends Entries>(reply: unknown, answer: Fields) {
  // It may say yes, but not that a list is empty.
  if (reply === replyWithoutBody && answer.data) throw unreadableAnswer;
  const said = read(object({ code: maybe(text), message: maybe(text) }), reply);
  if (answer.code && said.message && said.code && said.code !== '200') throw reply;
  return read(over({ message: maybe(text) }, answer), reply);
}

/** The usual fields of an answer, but for those of which its row says more. */
function over<Usual extends Entries, Own extends Entries>(usual: Usual, own: Own) {
  return object<Omit<Usual, keyof Own> & Own>({ ...usual, ...own });
}

/** TypeScript takes no types from a generic call that gives a bare function: a row would not know its answer. */
function road<Sent, Answer>(send: (sent: Sent) => Promise<Answer>): typeof send & object {
  return send;
}
