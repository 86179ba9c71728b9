import { useEffect, useRef } from 'react';
import type { View } from 'react-native';

/** The library would disable it by more than the word: a browser then takes the keyboard back to the page's top. */
export function useBusy(isBusy: boolean) {
  const ref = useRef<View & HTMLElement>(null);
  useEffect(() => {
    const button = ref.current;
    if (!isBusy) return;
    button?.setAttribute('aria-disabled', 'true');
    return () => button?.removeAttribute('aria-disabled');
  }, [isBusy]);
  return { ref };
}
