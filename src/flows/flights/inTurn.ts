import type { Dispatch } from '@reduxjs/toolkit';

import { Intent, type DeedCreator, type RequestCreator, type Running } from '../../store/request';
import { logoutCount, onLogout } from '../../store/session';

let last: Promise<unknown> = Promise.resolve();
onLogout(() => {
  last = Promise.resolve();
});

/**
 * Of a search, the server books the flight that it has priced last: the next question waits until the last has ended, though
 * nobody wants to hear of that any more.
 */
export function inTurn<Args extends unknown[], Kept, Slot extends string>(
  request: RequestCreator<Args, Kept, Slot>,
): RequestCreator<Args, Kept, Slot> {
  const creator =
    (...args: Args) =>
    (dispatch: Dispatch): Running<Kept> => {
      const logouts = logoutCount();
      const answer = last.then(() => (logouts === logoutCount() ? request(...args)(dispatch) : undefined));
      last = answer;
      return answer;
    };
  return Object.assign(creator, request);
}

/** Keeps the next price waiting until a booking has ended: the server would book that flight in its stead. */
export function keepingTurn<Args extends unknown[], Kept, Slot extends string>(
  request: DeedCreator<Args, Kept, Slot>,
): DeedCreator<Args, Kept, Slot> {
  const creator =
    (...args: Args) =>
    (dispatch: Dispatch) =>
      new Intent((screen) => {
        const answer = request(...args)(dispatch).place(screen);
        last = Promise.all([last, answer]);
        return answer;
      });
  return Object.assign(creator, request);
}
