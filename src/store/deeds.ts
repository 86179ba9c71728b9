import { shown, type Carried } from '../api/answers';
import type { RequestError } from '../api/RequestError';
import { moment } from '../forms/moment';
import { currentMember, logoutCount } from './session';

/** The start that is being made: of what a member entered when, and how it is called. */
export interface Wish {
  since: number;
  about?: string;
  /** It started something that is for good, or joined it. */
  isForGood?: boolean;
}

let wish: Wish = { since: Infinity };

/** The wish behind a start, for whoever answers to it at once. */
export const currentWish = () => wish;

export function wishing<Started>(current: Wish, start: () => Started): Started {
  const former = wish;
  wish = current;
  try {
    return start();
  } finally {
    wish = former;
  }
}

/** A name, number or code by which a deed is named, however it was typed. */
export const plain = (said: Carried) =>
  shown(said)
    .replace(/[\s./-]/g, '')
    .toUpperCase();

/** Starts something that is for good, and hears of it once it is done, or may be. */
type Start<Args extends unknown[], End> = (
  args: Args,
  onOver: (unclear?: RequestError) => void,
) => Promise<End>;

/**
 * What is for good has a name, and one of a name runs at a time: however often a button is pressed, the same start joins
 * the one that runs, and another sends nothing. Nor does one for which all was entered before its like had ended, as on
 * a summary that a late receipt has covered: what led to it is as over as what led to the first.
 */
export function oneOfAName<Args extends unknown[], End, Over>(
  nameOf: (...args: Args) => unknown,
  over: Over,
) {
  const running = new Map<string, { asked: string; end: Promise<End> }>();
  const ended = new Map<string, { at: number; unclear?: RequestError }>();

  return (args: Args, start: Start<Args, End>): Promise<End | { error: RequestError; over?: Over }> => {
    wish.isForGood = true;
    const name = JSON.stringify([currentMember(), nameOf(...args)]);
    const asked = JSON.stringify([logoutCount(), args]);
    const like = running.get(name);
    if (like) return like.asked === asked ? like.end : Promise.resolve({ error: stillUnderWay });
    const last = ended.get(name);
    if (last && wish.since < last.at) {
      return Promise.resolve({ error: last.unclear ? notSentAgain(last.unclear) : doneMeanwhile, over });
    }

    const onOver = (unclear?: RequestError) => ended.set(name, { at: moment(), unclear });
    const end = start(args, onOver).finally(() => running.delete(name));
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
