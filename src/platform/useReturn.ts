import { addNetworkStateListener } from 'expo-network';
import { useEffect, useEffectEvent } from 'react';

import { useForeground } from './useForeground';

/** Calls back whenever the member may see what is old: back in the app, or back online. */
export function useReturn(onReturn: () => void) {
  useForeground(onReturn);
  const answer = useEffectEvent(onReturn);
  useEffect(() => {
    let wasOnline = false;
    const listener = addNetworkStateListener(({ isConnected = false }) => {
      if (isConnected && !wasOnline) answer();
      wasOnline = isConnected;
    });
    return () => listener.remove();
  }, []);
}
