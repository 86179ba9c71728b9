import { useEffect, useEffectEvent } from 'react';

import type { WheelTurn } from './useWheel';

/** Takes the mouse wheel for itself while the component is shown: nothing else scrolls or zooms. */
export function useWheel(onTurn: (turn: WheelTurn) => void) {
  const turned = useEffectEvent(onTurn);
  useEffect(() => {
    const listener = (event: WheelEvent) => {
      event.preventDefault();
      turned({ deltaY: event.deltaY, x: event.clientX, y: event.clientY });
    };
    window.addEventListener('wheel', listener, { passive: false });
    return () => window.removeEventListener('wheel', listener);
  }, []);
}
