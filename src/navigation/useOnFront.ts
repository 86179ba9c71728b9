import { useIsFocused } from '@react-navigation/native';
import { useEffectEvent, useLayoutEffect } from 'react';

/** Does something each time the screen comes to the front: when it opens, and when what covered it has gone. */
export function useOnFront(onFront: () => void) {
  const isFocused = useIsFocused();
  const come = useEffectEvent(onFront);
  // Before a question that the screen asks here can tell how its last one has failed.
  useLayoutEffect(() => {
    if (isFocused) come();
  }, [isFocused]);
}
