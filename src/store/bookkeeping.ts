import { shownNumber } from '../api/answers';
import { isSessionLost, type RequestError } from '../api/RequestError';
import { shownAlert } from '../platform/alert';
import { isBehind } from '../platform/isBehind';
import { pageStays } from '../platform/pageStays';
import type { Deed } from './deed';
import type { DeedKey } from './deedName';
import { deeds, type End, type Sight } from './deeds';
import { receiptWords, type Receipt } from './receiptWords';
import type { DeedOptions, Tellings } from './requestRow';
import { said, saying, withServer, type Saying } from './sayings';
import { signedOut, type Failure } from './sending';
import { outcomeUnknown } from './unknownOutcome';

/** A deed, as its member has placed it from a screen. */
export interface Placed extends DeedKey {
  words?: Deed['words'];
  screen?: string;
}

type Row<Kept> = Tellings<Kept> & DeedOptions & { done?: unknown; unclear: Saying };

/** Notes in the book what is for good, or stands between two steps of that; and then how it has ended. */
export function enterInBook<Kept>(row: Row<Kept>, { screen, ...placed }: Placed, isThere: () => boolean) {
  const { done, waits, next, unclear } = row;
  const begun = Date.now();
  const message = saying(unclear);
  const end = deeds.begin({ ...placed, message, next: next && !waits ? saying(next) : undefined }, screen);
  const sight = (): Sight => (!isThere() ? 'unseen' : isBehind() || shownAlert() ? 'covered' : 'seen');
  /** Who sees that a step has ended goes on by themselves: to all others, the rest is open. */
  const endStep = () => end({ is: sight() === 'seen' ? 'off' : 'left' }, sight());
  return {
    succeed(kept: Kept, reply: object) {
      if (!done) return endStep();
      // Its member wanted it once more, whatever became of the last one.
      deeds.settle(placed.name, begun);
      end(endOf(row, kept, reply), sight());
    },
    /** Gives what is to be told of it. */
    async fail({ error, isLost }: Failure): Promise<RequestError> {
      if (isLost) await pageStays();
      if (!done) {
        endStep();
        return error;
      }
      // An earlier try, of which nobody knows, may have done it, and used up the code.
      const isDoubted = error.kind === 'declined' && deeds.isDoubted(placed);
      if (isLost || isDoubted) {
        const server = isDoubted ? error.message : error.said;
        end({ is: 'left', message: server }, isThere() ? 'seen' : 'unseen');
        return outcomeUnknown(withServer(said(message, placed.number), server));
      }
      // Its code may mean the session that has ended.
      const reason = isSessionLost(error) ? signedOut : error;
      end({ is: error.kind === 'declined' ? 'declined' : 'refused', message: reason.message }, sight());
      return { ...error, isForGood: true };
    },
  };
}

function endOf<Kept>(
  { waits, next, unseen, unclear, isFollowed }: Row<Kept>,
  kept: Kept,
  reply: object,
): End {
  const number = waits ? waits(kept) : false;
  if (number !== false) {
    const held = shownNumber(number);
    return { is: 'waits', number: held, message: saying(held && next ? next : unclear) };
  }
  const words = typeof unseen === 'function' ? unseen(kept) : (unseen ?? (waits ? undefined : next));
  const told: Receipt = typeof words === 'object' ? words : receiptWords(Object(reply).data);
  const { message, reference, transaction } = told;
  return { is: isFollowed ? 'off' : 'done', message, reference, transaction };
}
