import { useEffect, useEffectEvent } from 'react';

import { holdAlert } from '../../../platform/alert';
import { deeds, useIsUnclear, type DeedName, type Unclear } from '../../../store/deeds';
import { currentMember, logoutCount } from '../../../store/session';

interface HeldSend {
  /** tells the number by which it is released later */
  held: Unclear;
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
export function useHeldSend({ held, release, unclear, isReleased, isReleasing }: HeldSend) {
  const isUnclear = useIsUnclear(release);
  const mark = useEffectEvent(() => deeds.begin({ begun: Date.now(), member: currentMember(), ...held }));
  const tell = useEffectEvent(() => {
    if (isReleased || isReleasing) return;
    holdAlert('Information', isUnclear ? `${release.whom}\n\n${unclear}` : held.message);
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
