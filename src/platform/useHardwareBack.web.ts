import { useEffect, useEffectEvent } from 'react';

import { onBrowserBack } from './browserBack';

const listeners: (() => boolean)[] = [];

/**
 * In the browser, Escape and the browser's own Back do what Back does on a phone. Text fields keep their keys, so
 * it listens before them.
 */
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

onBrowserBack(goBack);

function pressed(event: KeyboardEvent) {
  if (event.key === 'Escape' && !event.repeat) goBack();
}

function goBack() {
  return listeners.toReversed().some((listener) => listener());
}
