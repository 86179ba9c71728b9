import dayjs from 'dayjs';
import relativeTime from 'dayjs/plugin/relativeTime';
import { useSyncExternalStore } from 'react';

import { manila, type Moment } from '../manila';

dayjs.extend(relativeTime);

/** How long ago something was. It stays true on a screen that stays open. */
export function useAgo(moment: Moment) {
  return useSyncExternalStore(everyFewSeconds, () => {
    const then = manila(moment);
    return then.isValid() ? then.from(manila()) : undefined;
  });
}

function everyFewSeconds(onChange: () => void) {
  const timer = setInterval(onChange, 10_000);
  return () => clearInterval(timer);
}
