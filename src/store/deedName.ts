import { md5 } from 'js-md5';

import { shown, shownNumber, type Carried } from '../api/answers';
import { signer } from '../api/signature';
import { currentMember } from './session';

/** What a member calls something that can't be undone. */
export interface DeedWords {
  service: string;
  /** whom it is for, or what */
  whom?: string;
  /** how much, or which */
  sum?: string;
}

/** By it two are the same to a member. Nothing belongs here that a server or the calendar may change. */
export interface DeedName extends DeedWords {
  /** Tells whom it is for, and is never shown: `whom` may be the name of several, or be spelled in many ways. */
  key?: readonly Carried[];
  /** The same for each, where it is for several: whoever is among them again would have it twice. */
  keys?: readonly (readonly Carried[])[];
  /**
   * The same as `service` and `sum`, where a server words them, and may do so otherwise the next time: its codes say it. If
   * the last is missing, the words do.
   */
  what?: readonly Carried[];
  /** Which pays, by its place or name: the peso wallet unless told otherwise. */
  wallet?: number | string;
  /** It is no deed of its own: it releases what a partner holds under this number. */
  releases?: Carried;
}

/** Tells a deed from all others, whatever of it nobody else may read. */
export const nameOf = ({ service, whom, sum, what, key = [whom], keys = [key] }: DeedName) =>
  keys
    .map((each) => {
      const called = what && shown(what.at(-1)) ? what.map(shown) : [service, sum];
      return unguessable(md5(JSON.stringify([currentMember(), ...called, ...each.map(plain)])).slice(0, 16));
    })
    .join(' ');

/**
 * Others may find it where its member has left, and try all members, numbers and sums: it takes the member's own mobile number,
 * too, and is so short that it fits thousands of them.
 */
export const unguessable = (name: string) => md5(name + (currentMember() && signer().mobile)).slice(0, 5);

/** By it a deed is found again: a release by what it releases. */
export const keyOf = (deed: DeedName): DeedKey =>
  deed.releases === undefined ? { name: nameOf(deed) } : { number: shownNumber(deed.releases) };

export interface DeedKey {
  name?: string;
  number?: string;
}

/** Whether two deeds are the same to a member, at least for one of those whom they are for. */
export const isLike = (name = '', other = '') =>
  name !== '' && name.split(' ').some((each) => other.split(' ').includes(each));

/** A name, number or code, however it was typed. */
export const plain = (said: Carried) =>
  shown(said)
    .replace(/[\s./-]/g, '')
    .toUpperCase();

export const linesOf = ({ service, whom, sum }: DeedWords) => [service, whom, sum].filter(Boolean).join('\n');
