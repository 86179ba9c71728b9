import { useDispatch } from 'react-redux';

import { useOnOpen } from '../navigation/useOnOpen';
import { reportError } from '../store/reportError';
import { useStore } from '../store/store';
import { ENDED } from '../store/underway';

/** Tells of what was under way for good when the app was closed: nobody heard how it ended. */
export function useInterrupted() {
  const underway = useStore(({ report }) => report.underway);
  const dispatch = useDispatch();
  useOnOpen(() => {
    for (const [mark, unclear] of Object.entries(underway)) {
      dispatch({ type: ENDED, data: mark });
      reportError(unclear, dispatch);
    }
  });
}
