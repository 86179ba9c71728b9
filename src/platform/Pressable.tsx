import { createContext, useContext, type ComponentProps } from 'react';
// eslint-disable-next-line no-restricted-imports -- the one place
import { Pressable as Plain } from 'react-native';

import { menuKey } from './menuKey';
import { isStray } from './strayTap';
import { useBusy } from './useBusy';

/** Set around what moves money, or leads away from its receipt: whoever taps on and on doesn't reach it. */
export const GuardedTaps = createContext(false);

/**
 * What each control is made of. While it is busy, it does nothing, but keeps the keyboard. A touch is judged once it has
 * become a press, so that a flick always scrolls.
 */
export function Pressable({ onPress, ...props }: ComponentProps<typeof Plain>) {
  const isGuarded = useContext(GuardedTaps);
  const isBusy = props['aria-busy'] === true;
  const press: typeof onPress = (event) => {
    if (!isBusy && !isStray(event, isGuarded)) onPress?.(event);
  };
  return <Plain {...menuKey(props.onLongPress)} {...props} {...useBusy(isBusy)} onPress={press} />;
}
