import { useEffect, useEffectEvent } from 'react';

const pause = 300;

/** Does something with a text once the member pauses, since not every letter is worth a request. */
export function useTypingPause(text: string, onPause: () => void) {
  const act = useEffectEvent(onPause);
  useEffect(() => {
    if (text === '') return;
    const timer = setTimeout(() => act(), pause);
    return () => clearTimeout(timer);
  }, [text]);
}
