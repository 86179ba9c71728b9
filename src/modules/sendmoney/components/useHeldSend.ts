import { useEffect, useEffectEvent } from 'react';

import { holdAlert } from '../../../platform/alert';
import { deeds, linesOf, useIsUnclear, type DeedName } from '../../../store/deeds';
import { currentMember, logoutCount } from '../../../store/session';
import type { HeldSend } from '../requests/clientOrder';

interface Held {
  /** tells the number by which it is released later */
  held: HeldSend;
  release: DeedName;
  /** what is said instead once nobody knows whether it was released */
  unclear: string;
  isReleased: boolean;
  isReleasing: boolean;
}

/**
 * What a partner holds can be released later, but only by its number. Whoever leaves before is told it; where the app was
 * closed, or the member signed out, at the next start. A release that is under way tells its outcome itself. Gives whether
 * nobody knows that of the last one.
 */
export function useHeldSend({ held, release, unclear, isReleased, isReleasing }: Held) {
  const isUnclear = useIsUnclear(release);
  const mark = useEffectEvent(() => deeds.begin({ begun: Date.now(), member: currentMember(), ...held }));
  const tell = useEffectEvent(() => {
    if (isReleased || isReleasing) return;
    const [words, message] = isUnclear ? [release, unclear] : [held.words, held.message];
    holdAlert('Information', words ? `${linesOf(words)}\n\n${message}` : message);
  });

  const isOver = isReleased || isReleasing || isUnclear;
  useEffect(() => {
    if (isOver) return;
    const logouts = logoutCount();
    const end = mark();
    return () => end({ isUnread: logouts !== logoutCount() });
  }, [isOver]);

  useEffect(() => {
    const logouts = logoutCount();
    return () => {
      if (logouts === logoutCount()) tell();
    };
  }, []);
  return isUnclear;
}
