import { useEffect, useState } from 'react';

/**
 * Counts seconds down to 0, in steps of one, from each `start`. It follows the clock, so that it is right
 * again after the app was in the background, where timers stand still.
 */
export function useCountdown(length = 60) {
  const [endsAt, setEndsAt] = useState(0);
  const [now, setNow] = useState(0);
  const left = Math.max(0, endsAt - now);

  useEffect(() => {
    if (left === 0) return;
    const timer = setTimeout(() => setNow(Date.now()), left % 1000 || 1000);
    return () => clearTimeout(timer);
  }, [left]);

  function start() {
    const startedAt = Date.now();
    setNow(startedAt);
    setEndsAt(startedAt + length * 1000);
  }
  return { seconds: Math.ceil(left / 1000), start };
}
