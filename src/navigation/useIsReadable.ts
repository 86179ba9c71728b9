import { useEffect, useState } from 'react';

export const moment = 1200;

/** Whether something has been shown for a moment: who taps before hasn't read it. */
export function useIsReadable(isShown: boolean) {
  const [isReadable, setIsReadable] = useState(false);
  useEffect(() => {
    if (!isShown) return;
    const timer = setTimeout(() => setIsReadable(true), moment);
    return () => {
      clearTimeout(timer);
      setIsReadable(false);
    };
  }, [isShown]);
  return isReadable;
}
