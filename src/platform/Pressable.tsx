import { createContext, useContext, type ComponentProps } from 'react';
// eslint-disable-next-line no-restricted-imports -- the one place
import { Pressable as Plain, type ColorValue, type StyleProp, type ViewStyle } from 'react-native';

import { menuKey } from './menuKey';
import { isStray } from './strayTap';
import { useBusy } from './useBusy';

/** Set around what moves money, or leads away from its receipt: whoever taps on and on doesn't reach it. */
export const GuardedTaps = createContext(false);

interface PressableProps extends ComponentProps<typeof Plain> {
  style?: StyleProp<ViewStyle>;
  /** how much of it is seen while it is pressed */
  dim?: number;
  /** what lies behind it meanwhile, in place of that */
  tint?: ColorValue;
}

/**
 * What each control is made of. While it is busy, it does nothing, but keeps the keyboard. A touch is judged once it has
 * become a press, so that a flick always scrolls.
 */
export function Pressable({ onPress, style, dim = 0.6, tint, ...props }: PressableProps) {
  const isGuarded = useContext(GuardedTaps);
  const isBusy = props['aria-busy'] === true;
  const press: typeof onPress = (event) => {
    if (!isBusy && !isStray(event, isGuarded)) onPress?.(event);
  };
  const touched = tint ? { backgroundColor: tint } : { opacity: dim };
  return (
    <Plain
      {...menuKey(props.onLongPress)}
      {...props}
      {...useBusy(isBusy)}
      style={({ pressed }) => [style, pressed && !isBusy && touched]}
      onPress={press}
    />
  );
}
