import { shownNumber } from '../api/answers';
import { isSessionLost, type RequestError } from '../api/RequestError';
import { endTyping } from '../forms/typing';
import { NavigationService } from '../navigation/NavigationService';
import { pageStays } from '../platform/pageStays';
import { standingOf, type Deed } from './deed';
import type { DeedKey } from './deedName';
import { deeds, type End } from './deeds';
import { receiptWords, type Receipt } from './receiptWords';
import type { DeedOptions, Tellings } from './requestRow';
import { said, saying, withServer, type Saying } from './sayings';
import { signedOut, type Failure } from './sending';
import { shownEnds } from './shownEnds';
import { outcomeUnknown } from './unknownOutcome';

/** A deed, as its member has placed it from a screen. */
export interface Placed extends DeedKey {
  words?: Deed['words'];
  screen?: string;
}

type Row<Kept> = Tellings<Kept> & DeedOptions & { done?: unknown; unclear: Saying };

/** Notes in the book what is for good, or stands between two steps of that; and then how it has ended. */
export function enterInBook<Kept>(row: Row<Kept>, { screen, ...placed }: Placed, isThere: () => boolean) {
  if (screen) endTyping();
  const { done, next, unclear, isFollowed } = row;
  const begun = Date.now();
  const message = saying(unclear);
  const end = deeds.begin({ ...placed, isFollowed, message, next: next && saying(next) }, screen);
  const tell = (how: End, isTold: boolean) => {
    const ended = end(how, isTold);
    // The page that asks for its code says how it stands, until it is left.
    if (isTold && standingOf(ended).is !== 'waits') shownEnds.show(ended);
  };
  // A mere step does nothing for good: who sees it end goes on, and all others must hear that the rest is open.
  const endStep = () => end({ is: isThere() ? 'off' : 'left' }, isThere());
  return {
    succeed(kept: Kept, reply: object) {
      if (!done) return endStep();
      // Its member wanted it once more, whatever became of the last one.
      deeds.settle(placed.name, begun);
      const how = endOf(row, kept, reply);
      // One that is followed is taken up by its page, if that is open.
      const isTold = !(isFollowed && how.is === 'waits') && isThere() && NavigationService.hasView();
      tell(how, isTold);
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
        end({ is: 'left', message: server }, false);
        return outcomeUnknown(withServer(said(message, placed.number), server));
      }
      // Read after the next sign-in, the server's "please log in again" would puzzle its member.
      const reason = isSessionLost(error) ? signedOut : error;
      const isTold = isThere() && reason === error;
      // What never waited here leaves nothing open: its number may be mistyped.
      const hasWaited = deeds.meantBy(placed)?.facts.some(({ is }) => is === 'waits');
      if (error.kind === 'notHeld' && hasWaited) tell({ is: 'left' }, isTold);
      else tell({ is: error.kind === 'declined' ? 'declined' : 'refused', message: reason.message }, isTold);
      return { ...error, isForGood: true };
    },
    /** What a refused code leaves open: an earlier one may have been taken, though its answer was lost. */
    doubt() {
      const held = placed.number && deeds.meantBy(placed);
      return held && standingOf(held).is === 'unknown' ? said(message, held.number).message : undefined;
    },
  };
}

function endOf<Kept>({ waits, next, unseen, unclear }: Row<Kept>, kept: Kept, reply: object): End {
  const held = waits?.under(kept);
  // It may be held under no number, too.
  if (waits && held !== false) {
    const number = shownNumber(held);
    return { is: 'waits', number, message: saying(number ? waits.words : unclear) };
  }
  const words: Receipt | undefined = typeof unseen === 'function' ? unseen(kept) : (unseen ?? next);
  const { message, reference, transaction } = words ?? receiptWords(Object(reply).data);
  return { is: 'done', message, reference, transaction };
}
