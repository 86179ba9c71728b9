import { useEffect, useEffectEvent } from 'react';
import { useDispatch } from 'react-redux';

import { showAlert } from '../../../platform/alert';
import { outcomeUnknown, type Unclear } from '../../../store/request';
import { logoutCount } from '../../../store/session';
import { markUnderway } from '../../../store/underway';

/**
 * What a partner holds can be released later, but only by its number. Whoever leaves before is told it; where the app was
 * closed, or the member signed out, at the next start. A release that is under way tells its outcome itself.
 */
export function useHeldSend(held: Unclear, isReleased: boolean, isReleasing: boolean) {
  const dispatch = useDispatch();
  const mark = useEffectEvent(() => markUnderway(dispatch, outcomeUnknown(held)));
  const tell = useEffectEvent(() => {
    if (!isReleased && !isReleasing) showAlert('Information', held.message);
  });

  const isOver = isReleased || isReleasing;
  useEffect(() => {
    if (isOver) return;
    const logouts = logoutCount();
    const endMark = mark();
    return () => endMark(logouts === logoutCount());
  }, [isOver]);

  useEffect(() => {
    const logouts = logoutCount();
    return () => {
      if (logouts === logoutCount()) tell();
    };
  }, []);
}
