import { useIsFocused } from '@react-navigation/native';
import { useEffectEvent, useLayoutEffect, useRef } from 'react';

import { isFilled } from './reducers';
import { useErrorHandler, type Reportable } from './reportError';

/**
 * Tells the member of a failure, once, on the screen that is in front, and then forgets it.
 *
 *     useFailure(transfer.error, resetError);
 *
 * `reset` is the feature's action that empties the error; without it, the same failure could not be told
 * again. `react` takes the place of the common alert. A failure that an earlier visit left behind is only
 * forgotten.
 */
export function useFailure<Failure extends Reportable>(
  error: Failure,
  reset: () => void,
  react?: (error: Failure) => void,
) {
  const isFocused = useIsFocused();
  const handleError = useErrorHandler();
  const isEarlier = useRef(isFilled(error));
  const settle = useEffectEvent(() => {
    reset();
    if (!isEarlier.current) (react ?? handleError)(error);
  });

  useLayoutEffect(() => {
    if (!isFilled(error)) isEarlier.current = false;
    else if (isFocused) settle();
  }, [error, isFocused]);
}
