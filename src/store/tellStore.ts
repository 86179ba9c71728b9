import type { Dispatch, UnknownAction } from '@reduxjs/toolkit';

import { leftBehind } from './reducers';

interface Question {
  /** the action type that tells its failure */
  failed: string;
  member: string;
  isThere: boolean;
  /** The slot is a newer start's by now: an answer to an older question must not pass for its own. */
  isOvertaken: boolean;
  /** It was done for good: whoever has left, and whatever was asked since, it counts. */
  isDone: boolean;
}

/** Tells the store how a request has ended. */
export function tellStore(
  dispatch: Dispatch,
  actions: readonly UnknownAction[],
  { failed, member, isThere, isOvertaken: overtaken, isDone }: Question,
) {
  if (!isThere && !overtaken) dispatch({ type: failed, error: {}, late: true });
  if (!isDone && (!isThere || overtaken)) return;
  for (const action of actions) {
    dispatch(!isThere ? leftBehind(member, action) : overtaken ? { ...action, overtaken } : action);
  }
}
