import { randomInt } from 'node:crypto';

import { Refusal } from './Refusal';
import { type Member, type World, perWorld } from './World';

type Purpose =
  | 'registration'
  | 'sign-in'
  | 'transaction'
  | 'mobile verification'
  | 'e-mail verification'
  | 'mobile change'
  | 'e-mail change'
  | 'account change'
  | `transfer ${string}`;

interface Sent {
  ids: Set<unknown>;
  codes: Set<string>;
}

const sentCodes = perWorld(() => new Map<string, Sent>());

/** Who gets a code: a member, or a visitor's number. */
type Owner = Pick<Member, 'regcode'>;

/** Sends a new code. Earlier ones stay valid, as a slow message may bring an old code last. */
export function sendCode(world: World, purpose: Purpose, { regcode }: Owner, to: string): { id: number } {
  const key = `${purpose} ${regcode}`;
  const sent = sentCodes(world).get(key) ?? { ids: new Set(), codes: new Set() };
  const id = randomInt(1_000_000);
  const code = String(randomInt(100_000, 1_000_000));
  sent.ids.add(id);
  sent.codes.add(code);
  sentCodes(world).set(key, sent);
  world.send({ to, text: `${code} is your Solvano code for your ${purpose}. Keep it to yourself.`, code });
  return { id };
}

/** Accepts a code once. `id` is that of any send for the same purpose, as it was told; the e-mail change has none. */
export function takeCode(world: World, purpose: Purpose, { regcode }: Owner, code: string, id?: unknown) {
  const key = `${purpose} ${regcode}`;
  const sent = sentCodes(world).get(key);
  if (!sent?.codes.has(code) || (id !== undefined && !sent.ids.has(id))) {
    throw new Refusal('Incorrect code, please try again.');
  }
  sentCodes(world).delete(key);
}
