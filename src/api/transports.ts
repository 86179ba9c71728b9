import { number, safeParse } from 'valibot';

import { deviceId } from '../platform/device';
import { maybe, read, record, rows, saysNothing, text, whole, type Entries } from './answers';
import { heard, wordsIn } from './heard';
import { unclearAnswer, unreadableAnswer, type RequestError } from './RequestError';
import { RestApi } from './RestApi';
import { endsSession, ownRefusal, PlainReply } from './RestRequest';
import { ServerActionApi, type ServerActionRequest } from './ServerActionApi';

// Each takes what the answer must hold, by the names in `answers.ts`. What isn't refused is a yes.

/** A server action that the caller's record names. */
export function namedAction<Fields extends Entries>(answer: Fields) {
  return road(async (request: ServerActionRequest, isForGood) => {
    const { code, data } = await ServerActionApi.apicallback(request, isForGood);
    return { code, data: readAnswer(envelope, answer, data, isForGood) };
  });
}

const envelope = { S: maybe(text), M: maybe(text) };

/** The answer of a server action as the store keeps it, to be read again at a later start. */
export const keptAnswer = <Fields extends Entries>(answer: Fields) =>
  record({ code: number(), data: record({ ...envelope, ...answer }) });

/** A server action. The device and the action's name follow the fields, unless these have given them a place. */
export function action<Fields extends Entries>(actionId: string, answer: Fields) {
  const send = namedAction(answer);
  return road((fields: object, isForGood) => send({ ...fields, dev_id: deviceId(), actionId }, isForGood));
}

/** A REST request with a JSON body. */
export function post<Fields extends Entries>(path: string, answer: Fields) {
  return road(async (fields: object, isForGood) =>
    readReply(await RestApi.callPost(path, fields, isForGood), answer, isForGood),
  );
}

/** Asks for a list where the server may write a bare `null` for an empty one. */
export function postForList<Fields extends Entries>(path: string, fields: Fields) {
  return road(async (sent: object) =>
    readReply((await RestApi.callPost(path, sent)) ?? { data: [] }, { data: rows(fields) }),
  );
}

export function get<Fields extends Entries>(path: string, answer: Fields) {
  return road(async (_fields: object, isForGood) =>
    readReply(await RestApi.callGet(path), answer, isForGood),
  );
}

/** However a server writes its yes, or leaves it out, the store knows it as 200. */
const readReply = <Fields extends Entries>(reply: unknown, answer: Fields, isForGood?: boolean) => ({
  ...readAnswer({ message: maybe(text) }, answer, accepted(reply, isForGood), isForGood),
  code: 200,
});

/** A REST reply that goes back whole, as it came. */
export function readWhole<Fields extends Entries>(answer: Fields, reply: unknown) {
  if (reply instanceof PlainReply || saysNothing(reply)) throw unreadableAnswer;
  return read(whole(answer), accepted(reply));
}

/** The body of a good status, which may say no all the same. */
export function accepted<Reply>(reply: Reply, isForGood?: boolean): Reply {
  const { code = '200' } = read(record({ code: maybe(text) }), Object(reply));
  if (endsSession(code)) throw ownRefusal(Object(reply), 410);
  heard(reply, isForGood);
  if (/^2\d\d$/.test(code)) return reply;
  // Some of its services number their successes in a way of their own, too.
  throw unclearAnswer(wordsIn(reply));
}

/** An answer that says nothing proves nothing that is for good, and isn't an empty list. */
function readAnswer<Usual extends Entries, Own extends Entries>(
  usual: Usual,
  own: Own,
  answer: unknown,
  isForGood = false,
) {
  const isReadOn = Object.keys(own).length > 0;
  const isPlain = answer instanceof PlainReply;
  const said = isPlain ? answer.text : answer;
  // A text in place of a record may say anything.
  if (isForGood && typeof said === 'string' && wordsIn(said)) throw unclearAnswer(wordsIn(said));
  if (isPlain ? isReadOn : saysNothing(answer) && (isReadOn || isForGood)) throw unreadableAnswer;
  // Where nothing is read, a mere "Created" is a yes, too.
  const body = isReadOn ? answer : Object(answer);
  const { success, output } = safeParse(record<Omit<Usual, keyof Own> & Own>({ ...usual, ...own }), body);
  const words = isReadOn && !holds(answer, Object.keys(own)) ? wordsIn(answer) : undefined;
  // What is for good may be told in words alone, if nothing is missing. A question's answer can't.
  if (success && (!words || isForGood || holds(answer, ['S', 'code', 'success']))) return output;
  throw words && !isForGood ? { message: words } : unclearAnswer(words);
}

const holds = (answer: unknown, names: string[]) =>
  names.some((name) => ![undefined, null].includes(Object(answer)[name]));

/**
 * What a service means by codes and words of its own, for all who ask:
 *
 *     via: meaning(post('/user/login', { data }), ({ code }) => code === 411 && { kind: 'notActivated' })
 */
export function meaning<Sent, Answer>(
  send: (sent: Sent, isForGood: boolean) => Promise<Answer>,
  translate: (no: RequestError) => RequestError | false | undefined,
) {
  return road((sent: Sent, isForGood) =>
    send(sent, isForGood).catch((caught) => {
      const isNo = !(caught instanceof Error) && caught.kind === undefined;
      const meant = isNo && translate(caught);
      throw meant ? { ...caught, ...meant } : caught;
    }),
  );
}

/**
 * A row with a way of its own must hand on whether it is for good, which needs a word that it was done.
 *
 * TypeScript takes no types from a generic call that gives a bare function: a row would not know its answer.
 */
function road<Sent, Answer>(send: (sent: Sent, isForGood: boolean) => Promise<Answer>): typeof send & object {
  return send;
}
