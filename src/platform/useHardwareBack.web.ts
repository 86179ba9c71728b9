import { useEffect, useEffectEvent } from 'react';

const listeners: (() => boolean)[] = [];

/** In the browser, Escape does what Back does on a phone. Text fields keep their keys, so it listens before them. */
export function useHardwareBack(onBack: () => boolean, enabled = true) {
  const answer = useEffectEvent(onBack);
  useEffect(() => {
    if (!enabled) return;
    const listener = () => answer();
    if (listeners.length === 0) document.addEventListener('keydown', pressed, true);
    listeners.push(listener);
    return () => {
      listeners.splice(listeners.indexOf(listener), 1);
      if (listeners.length === 0) document.removeEventListener('keydown', pressed, true);
    };
  }, [enabled]);
}

function pressed(event: KeyboardEvent) {
  if (event.key === 'Escape' && !event.repeat) listeners.toReversed().some((listener) => listener());
}
