import { createHash } from 'node:crypto';
import type { IncomingHttpHeaders } from 'node:http';

import { Refusal } from './Refusal';
import type { Member, Session, World } from './World';

export type Body = Record<string, unknown>;

export interface Request {
  world: World;
  headers: IncomingHttpHeaders;
  body: Body;
  /** where the caller reached the sandbox, for links */
  address: string;
}

/** What a handler is given: the fields that it asked for, as texts, and the whole body for anything else. */
export interface Call<Name extends string = never> extends Request {
  fields: Record<Name, string>;
}

export interface MemberCall<Name extends string = never> extends Call<Name> {
  member: Member;
  session: Session;
}

/** Reads the named fields; a request that lacks one was built wrongly. */
export function readFields<Name extends string>(body: Body, names: readonly Name[]): Record<Name, string> {
  const read = (name: Name) => {
    const value = Object.hasOwn(body, name) ? body[name] : undefined;
    if (value === undefined || value === null || typeof value === 'object') {
      throw new Refusal(`Missing field: ${name}`);
    }
    return [name, String(value)];
  };
  return Object.fromEntries(names.map(read));
}

export const md5 = (...texts: string[]) => createHash('md5').update(texts.join('')).digest('hex');

export function checkTransactionPassword(member: Member, password: string) {
  if (password !== member.transactionPassword) throw new Refusal('INVALID TRANSACTION PASSWORD');
}

/** Members have only the services that their flags switch on. */
export function checkFlag(member: Member, flag: string) {
  if (!member.flags[flag]) throw new Refusal('This service is not available to your account.');
}
