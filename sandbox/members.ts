import { randomInt } from 'node:crypto';

import { Refusal } from './Refusal';
import type { Member, World } from './World';

/** The same phone is written as 0917…, 917… and +63917…. */
export const isSameMobile = (one: string, other: string) => one.slice(-10) === other.slice(-10);

export function checkMobile(member: Member, mobile: string) {
  if (!isSameMobile(member.mobile, mobile)) throw new Refusal('Invalid mobile number');
}

/** Makes a password in place of a forgotten one, and sends it to the member. */
export function newPassword(world: World, member: Member, kind: 'login' | 'transaction'): string {
  const password = `Solvano#${randomInt(1000, 10_000)}`;
  world.send({ to: member.email, text: `Your new ${kind} password is ${password}`, code: password });
  return password;
}
