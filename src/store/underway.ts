import type { Dispatch } from '@reduxjs/toolkit';
import { string, tupleWithRest, unknown } from 'valibot';

import { id, maybe, named, record, text, whole, words } from '../api/answers';
import type { RequestError } from '../api/RequestError';
import { on, type DataAction } from './reducers';
import { currentMember } from './session';

/** Written down at once, since the app can be closed at any moment. */
export const UNDERWAY = 'report/types/UNDERWAY';
export const ENDED = 'report/types/ENDED';

interface Unclear extends RequestError {
  /** what the member wrote, which nobody else may read */
  text?: string;
}

interface Mark extends Unclear {
  /** who has to hear of it */
  member: string;
  /** what it was, as the member knows it */
  about?: string;
}

/** As they were written down, which may have been by another release. */
export const savedMarks = named(
  whole({
    member: words,
    about: maybe(text),
    message: maybe(text),
    text: maybe(text),
    code: maybe(id),
    look: maybe(record({ label: text, route: tupleWithRest([string()], unknown()) })),
  }),
);

/**
 * The requests that were sent for good and have no answer yet, each as the failure that it is if none comes. What
 * a start or a sign-in finds here was cut off when the app was closed, or the member left.
 */
export const underway = on<Record<string, Mark>>(
  {},
  {
    [UNDERWAY]: (marks, { data }: DataAction<Record<string, Mark>>) => ({ ...marks, ...data }),
    [ENDED]: (marks, { data }: DataAction<string>) =>
      Object.fromEntries(Object.entries(marks).filter(([mark]) => mark !== data)),
  },
);

export const withoutText = (all: Record<string, Mark>): Record<string, Mark> =>
  Object.fromEntries(Object.entries(all).map(([mark, { text: _, ...rest }]) => [mark, rest]));

let marks = 0;
const running = new Set<string>();

/** Whether an answer can still come: what another start of the app has left behind was broken off. */
export const canEnd = (mark: string) => running.has(mark);

/**
 * Marks such a request; the returned function ends it, and takes the mark away if the member has heard how. Else the mark
 * says it.
 */
export function markUnderway(dispatch: Dispatch, unclear: Unclear, about?: string) {
  const mark = `${Date.now()}-${++marks}`;
  const whose = { member: currentMember(), about };
  const note = (end: RequestError) => dispatch({ type: UNDERWAY, data: { [mark]: { ...end, ...whose } } });
  running.add(mark);
  note(unclear);
  return (isTold: boolean, end?: RequestError) => {
    // One whose end was told stays known: a screen may be drawn once more with its mark.
    if (!isTold) running.delete(mark);
    if (isTold) dispatch({ type: ENDED, data: mark });
    else note(end ?? unclear);
  };
}
