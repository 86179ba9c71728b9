import { useEffect, useState } from 'react';

import { animatedNumber } from './animated.web';

/** Moves to `target` at first and whenever that changes, in the given time. */
export function useAnimatedNumber(target: number, duration = 500, from = 0) {
  const [hasStarted, setHasStarted] = useState(from === target);
  useEffect(() => {
    const frame = requestAnimationFrame(() => {
      // The browser shows a way only from a place that it has seen.
      document.body.getBoundingClientRect();
      setHasStarted(true);
    });
    return () => cancelAnimationFrame(frame);
  }, []);
  return animatedNumber(hasStarted ? target : from, duration);
}
