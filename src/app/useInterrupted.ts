import { useEffect, useEffectEvent } from 'react';
import { useDispatch } from 'react-redux';

import { reportError } from '../store/reportError';
import { useStore } from '../store/store';
import { ENDED } from '../store/underway';

/**
 * Tells members what was under way for good when they left, or when the app was closed: they never heard how it
 * ended.
 */
export function useInterrupted() {
  const { isLoggedIn, session } = useStore(({ login }) => login);
  const member = isLoggedIn ? session.REGCODE : '';
  const underway = useStore(({ report }) => report.underway);
  const dispatch = useDispatch();

  const tell = useEffectEvent(() => {
    for (const [mark, unclear] of Object.entries(underway)) {
      // Nobody in particular: a visitor, who registers.
      if (unclear.member && unclear.member !== member) continue;
      dispatch({ type: ENDED, data: mark });
      reportError(unclear, dispatch);
    }
  });
  useEffect(() => {
    tell();
  }, [member]);
}
