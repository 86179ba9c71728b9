import { useEffect, useEffectEvent } from 'react';
import { useDispatch } from 'react-redux';

import { shown } from '../api/answers';
import { reportError } from '../store/reportError';
import { useStore } from '../store/store';
import { canEnd, ENDED } from '../store/underway';

/**
 * Tells members what was under way for good when they left, or when the app was closed: they never heard how it
 * ended. Each is told until it was read.
 */
export function useInterrupted() {
  const member = useStore(({ login }) => (login.isLoggedIn ? shown(login.session.REGCODE) : ''));
  const underway = useStore(({ report }) => report.underway);
  const dispatch = useDispatch();

  const tell = useEffectEvent(() => {
    for (const [mark, unclear] of Object.entries(underway)) {
      // Nobody in particular: a visitor, who registers.
      if (canEnd(mark) || (unclear.member && unclear.member !== member)) continue;
      const onRead = () => dispatch({ type: ENDED, data: mark });
      const message = [unclear.message, unclear.text].filter(Boolean).join('\n\n');
      reportError({ ...unclear, message }, dispatch, unclear.about, onRead);
    }
  });
  useEffect(() => {
    tell();
  }, [member, underway]);
}
