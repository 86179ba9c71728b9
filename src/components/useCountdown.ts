import { useEffect, useState } from 'react';

/**
 * Counts seconds down to 0, in steps of one, from each `start`. It follows the clock, so that it is right
 * again after the app was in the background, where timers stand still.
 */
export function useCountdown(length = 60) {
  const [endsAt, setEndsAt] = useState(0);
  const [now, setNow] = useState(0);
  // Rounded, since no timer is quite on time.
  const seconds = Math.max(0, Math.round((endsAt - now) / 1000));
  const isRunning = seconds > 0;

  useEffect(() => {
    if (!isRunning) return;
    const timer = setInterval(() => setNow(Date.now()), 1000);
    return () => clearInterval(timer);
  }, [isRunning, endsAt]);

  function start() {
    const startedAt = Date.now();
    setNow(startedAt);
    setEndsAt(startedAt + length * 1000);
  }
  return { seconds, start };
}
