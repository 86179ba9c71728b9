import { useSyncExternalStore } from 'react';

import { Ongoing } from '../forms/sending';
import type { RequestTypes } from './reducers';
import { logoutCount } from './session';

const running = new Ongoing();

/** What runs for a member who has left is nothing to the next. */
const nameOf = ({ start }: RequestTypes) => `${logoutCount()} ${start}`;

/** Counts a request in until the returned function is called. */
export const startRunning = (types: RequestTypes) => running.start(nameOf(types));

/**
 * Whether one of a feature's actions runs, whichever screen has asked for it:
 *
 *     const isSending = useIsRunning(useActions().sendmoney);
 */
export function useIsRunning({ types }: { types: RequestTypes }) {
  return useSyncExternalStore(running.watch, () => running.has(nameOf(types)));
}
