import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';

/** Calls back whenever the member comes back to the app; in a browser, to its tab. */
export function useForeground(onReturn: () => void) {
  const answer = useEffectEvent(onReturn);
  useEffect(() => {
    let last = AppState.currentState;
    const listener = AppState.addEventListener('change', (state) => {
      if (state === 'active' && last !== 'active') answer();
      last = state;
    });
    return () => listener.remove();
  }, []);
}
