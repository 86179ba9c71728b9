import { type Call, type MemberCall, type Request, checkTransactionPassword, md5, readFields } from './calls';
import { Refusal } from './Refusal';

/** Answers with the fields that stand in the envelope beside `S`, or with a bare list. */
export type Action = (request: Request) => object;

/** An action that asks for no signature. */
export function unsigned<const Name extends string>(
  names: readonly Name[],
  handler: (call: Call<Name>) => object,
): Action {
  return (request) => handler({ ...request, fields: readFields(request.body, names) });
}

/**
 * An action that a member signs: one field is named by the session token, and holds the digest of the texts
 * that `digested` names.
 */
export function signed<const Name extends string>(
  digested: (call: MemberCall<Name>) => string[],
  names: readonly Name[],
  handler: (call: MemberCall<Name>) => object,
  refusal = 'INVALID SIGNATURE',
): Action {
  return (request) => {
    const { world, body } = request;
    const { regcode } = readFields(body, ['regcode']);
    const token = Object.keys(body).find((name) => world.sessions.has(name));
    const session = world.session(token, regcode);
    const call = { ...request, fields: readFields(body, names), session, member: session.member };
    if (body[session.token] !== md5(...digested(call))) throw new Refusal(refusal);
    return handler(call);
  };
}

export function signedWithPair<const Name extends string>(
  names: readonly Name[],
  handler: (call: MemberCall<Name>) => object,
): Action {
  return signed(({ member, session }) => [member.regcode, session.token], names, handler);
}

/** For actions that the transaction password must approve. */
export function signedWithPassword<const Name extends string>(
  names: readonly Name[],
  handler: (call: MemberCall<Name | 'transpass'>) => object,
): Action {
  return signed<Name | 'transpass'>(
    ({ member, session, fields }) => [member.regcode, session.token, md5(fields.transpass)],
    ['transpass', ...names],
    (call) => {
      checkTransactionPassword(call.member, call.fields.transpass);
      return handler(call);
    },
  );
}

/** Every action names itself and the device, and travels with the gateway's own credential. */
export function runAction(actions: Map<string, Action>, name: string, request: Request): object {
  if (!request.headers.authorization?.startsWith('Basic ')) throw new Refusal('Missing credential');
  const { actionId } = readFields(request.body, ['actionId', 'dev_id']);
  const action = actions.get(name);
  if (!action || actionId !== name) throw new Refusal(`Unknown action: ${name}`);
  const reply = action(request);
  return Array.isArray(reply) ? reply : { S: 1, ...reply };
}

/** A refused action is an answered one: HTTP knows nothing of it. */
export const refusedAction = ({ message }: Refusal) => ({ S: 0, M: message });
