import { useIsFocused } from '@react-navigation/native';
import { useEffectEvent, useLayoutEffect, useRef } from 'react';

import { isFilled, type Empty } from './reducers';

/**
 * Acts on each reply that this screen asked for, once.
 *
 *     useReply(transfer, (reply) => NavigationService.navigate('Receipt', reply));
 *
 * A reply that the store held already, or that another screen asked for, does nothing: so reopening a screen
 * never repeats what followed an earlier visit. One that arrives while the screen is covered waits until it
 * is in front again. Resetting the slot while its request runs calls the reaction off.
 */
export function useReply<Data extends object>(
  { isLoad, data }: { isLoad: boolean; data: Data | Empty },
  onReply: (reply: Data) => void,
) {
  const isFocused = useIsFocused();
  const react = useEffectEvent(onReply);
  const wasLoading = useRef(isLoad);
  const isAwaited = useRef(false);

  // Before the screen is drawn: a button that waits stays busy until the next step has begun.
  useLayoutEffect(() => {
    if (isLoad && !wasLoading.current) isAwaited.current = isFocused;
    wasLoading.current = isLoad;
    if (isLoad || !isFocused || !isAwaited.current) return;
    isAwaited.current = false;
    if (isFilled(data)) react(data);
  }, [isLoad, data, isFocused]);
}
