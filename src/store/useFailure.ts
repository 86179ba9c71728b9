import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import { isFilled } from './reducers';
import { useErrorHandler, type Reportable } from './reportError';

/**
 * Tells the member of a failure, once, on the screen that is in front, and then forgets it.
 *
 *     useFailure(transfer.error, resetError);
 *
 * `reset` is the feature's action that empties the error; without it, the same failure could not be told
 * again. One that an earlier visit left behind is only forgotten.
 */
export function useFailure(error: Reportable, reset: () => void) {
  const isFocused = useIsFocused();
  const handleError = useErrorHandler();
  const isEarlier = useRef(isFilled(error));
  const settle = useEffectEvent(() => {
    if (!isEarlier.current) handleError(error);
    reset();
  });

  useEffect(() => {
    if (!isFilled(error)) isEarlier.current = false;
    else if (isFocused) settle();
  }, [error, isFocused]);
}
