import { useEffect, useEffectEvent } from 'react';

import { showAlert } from '../../../platform/alert';
import { deeds, type Unclear } from '../../../store/deeds';
import { currentMember, logoutCount } from '../../../store/session';

/**
 * What a partner holds can be released later, but only by its number. Whoever leaves before is told it; where the app was
 * closed, or the member signed out, at the next start. A release that is under way tells its outcome itself.
 */
export function useHeldSend(held: Unclear, isReleased: boolean, isReleasing: boolean) {
  const mark = useEffectEvent(() => deeds.begin({ begun: Date.now(), member: currentMember(), ...held }));
  const tell = useEffectEvent(() => {
    if (!isReleased && !isReleasing) showAlert('Information', held.message);
  });

  const isOver = isReleased || isReleasing;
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
}
