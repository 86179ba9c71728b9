import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/** Does something each time the screen comes to the front: when it opens, and when what covered it has gone. */
export function useOnFront(onFront: () => void) {
  const isFocused = useIsFocused();
  const come = useEffectEvent(onFront);
  useEffect(() => {
    if (isFocused) come();
  }, [isFocused]);
}
