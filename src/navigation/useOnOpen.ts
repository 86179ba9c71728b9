import { useEffect, useEffectEvent } from 'react';

/** Does something once, when the screen, or the app, opens. */
export function useOnOpen(onOpen: () => void) {
  const open = useEffectEvent(onOpen);
  useEffect(() => {
    open();
  }, []);
}
