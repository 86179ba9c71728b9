import { useEffect, useState } from 'react';

/**
 * Counts seconds down to 0, in steps of one, from each `start`. It follows the clock, so that it is right again after
 * the app was in the background, where timers stand still; but a clock that is set back makes no wait longer.
 */
export function useCountdown(length = 60) {
  const [startedAt, setStartedAt] = useState<{ clock: number; steady: number }>();
  const [passed, setPassed] = useState(0);
  // Rounded, since no timer is quite on time.
  const seconds = startedAt ? Math.max(0, length - Math.round(passed / 1000)) : 0;
  const isRunning = seconds > 0;

  useEffect(() => {
    if (!isRunning || !startedAt) return;
    const { clock, steady } = startedAt;
    const timer = setInterval(
      () => setPassed(Math.max(Date.now() - clock, performance.now() - steady)),
      1000,
    );
    return () => clearInterval(timer);
  }, [isRunning, startedAt]);

  function start() {
    setPassed(0);
    setStartedAt({ clock: Date.now(), steady: performance.now() });
  }
  return { seconds, start };
}
