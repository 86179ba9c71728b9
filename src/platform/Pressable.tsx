import { createContext, useContext, type ComponentProps } from 'react';
// eslint-disable-next-line no-restricted-imports -- the one place
import { Pressable as Plain } from 'react-native';

import { menuKey } from './menuKey';
import { isStray } from './strayTap';
import { useBusy } from './useBusy';

interface PressableProps extends ComponentProps<typeof Plain> {
  /** for how long a tap may be repeated by mistake, in milliseconds: not long where it shows at once */
  patience?: number;
}

/** Set around what moves money: no tap may reach it by mistake, however short the last control's patience. */
export const GuardedTaps = createContext(false);

/**
 * What each control is made of. While it is busy, it does nothing, but keeps the keyboard. A touch is judged once it has
 * become a press, so that a flick always scrolls.
 */
export function Pressable({ patience, onPress, ...props }: PressableProps) {
  const isGuarded = useContext(GuardedTaps);
  const isBusy = props['aria-busy'] === true;
  const press: typeof onPress = (event) => {
    if (!isBusy && !isStray(event, patience, isGuarded)) onPress?.(event);
  };
  return <Plain {...menuKey(props.onLongPress)} {...props} {...useBusy(isBusy)} onPress={press} />;
}
