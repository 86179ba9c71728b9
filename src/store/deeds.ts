import { shown, type Carried } from '../api/answers';
import type { RequestError } from '../api/RequestError';
import { moment } from '../forms/moment';
import { currentMember, logoutCount } from './session';

/** What its screen knows of a deed. */
export interface Wish {
  /** the `moment` at which that was ordered which it does */
  since: number;
  /** how its member calls it */
  about?: string;
}

/**
 * Something that is for good, and hasn't begun. `useRequest` starts it, since nobody else knows when it was ordered; it may
 * be handed over as late as one likes.
 */
export class Deed<End> {
  constructor(
    readonly start: (wish: Wish) => Promise<End>,
    readonly isAside = false,
  ) {}
}

/** A name, number or code by which a deed is named, however it was typed. */
export const plain = (said: Carried) =>
  shown(said)
    .replace(/[\s./-]/g, '')
    .toUpperCase();

/** Does it, and hears of it once it is done, or may be. */
type Do<End> = (onOver: (unclear?: RequestError) => void) => Promise<End>;

/**
 * What is for good has a name, and one of a name runs at a time: however often a button is pressed, the same start joins
 * the one that runs, and another sends nothing. Nor does one that was ordered before its like had ended, as on a summary
 * that a late receipt has covered: what led to it is as over as what led to the first.
 */
export function oneOfAName<Args extends unknown[], End, Over>(
  nameOf: (...args: Args) => unknown,
  over: Over,
) {
  const running = new Map<string, { asked: string; end: Promise<End> }>();
  const ended = new Map<string, { at: number; unclear?: RequestError }>();

  return (
    args: Args,
    { since }: Wish,
    begin: Do<End>,
  ): Promise<End | { error: RequestError; over?: Over }> => {
    const name = JSON.stringify([currentMember(), nameOf(...args)]);
    const asked = JSON.stringify([logoutCount(), args]);
    const like = running.get(name);
    if (like) return like.asked === asked ? like.end : Promise.resolve({ error: stillUnderWay });
    const last = ended.get(name);
    if (last && since < last.at) {
      return Promise.resolve({ error: last.unclear ? notSentAgain(last.unclear) : doneMeanwhile, over });
    }

    const onOver = (unclear?: RequestError) => ended.set(name, { at: moment(), unclear });
    const end = begin(onOver).finally(() => running.delete(name));
    running.set(name, { asked, end });
    return end;
  };
}

const stillUnderWay: RequestError = {
  message: 'This is being done already. You will be told as soon as it has ended.',
};

const doneMeanwhile: RequestError = {
  message: 'This was done while the page was open. To do it once more, please start anew.',
};

/** Whoever has looked by then, and tries again, must not take it for one more lost answer. */
const notSentAgain = (unclear: RequestError): RequestError => ({
  ...unclear,
  message: `Nothing was sent this time. ${unclear.message} To try again, please start anew.`,
});
