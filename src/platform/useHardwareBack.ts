import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';

/**
 * Answers the phone's Back while the component is shown and `enabled`. The newest listener is asked first;
 * one that returns false leaves the press to the next.
 */
export function useHardwareBack(onBack: () => boolean, enabled = true) {
  const answer = useEffectEvent(onBack);
  useEffect(() => {
    if (!enabled) return;
    const listener = BackHandler.addEventListener('hardwareBackPress', () => answer());
    return () => listener.remove();
  }, [enabled]);
}
