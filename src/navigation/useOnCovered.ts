import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/** Does something whenever another screen covers this one. */
export function useOnCovered(onCovered: () => void) {
  const isFocused = useIsFocused();
  const react = useEffectEvent(onCovered);
  useEffect(() => {
    if (!isFocused) react();
  }, [isFocused]);
}
