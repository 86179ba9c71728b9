import { createContext, useContext, type ComponentProps } from 'react';
// eslint-disable-next-line no-restricted-imports -- the one place
import { Pressable as Plain } from 'react-native';

import { menuKey } from './menuKey';
import { isStray } from './strayTap';

interface PressableProps extends ComponentProps<typeof Plain> {
  /** for how long a tap may be repeated by mistake, in milliseconds: not long where it shows at once */
  patience?: number;
}

/** Set around what moves money: no tap may reach it by mistake, however short the last control's patience. */
export const GuardedTaps = createContext(false);

/** What each control is made of. A touch is judged once it has become a press, so that a flick always scrolls. */
export function Pressable({ patience, onPress, ...props }: PressableProps) {
  const isGuarded = useContext(GuardedTaps);
  const press: typeof onPress = (event) => {
    if (!isStray(event, patience, isGuarded)) onPress?.(event);
  };
  return <Plain {...menuKey(props.onLongPress)} {...props} onPress={press} />;
}
