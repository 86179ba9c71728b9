import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { GuardedTaps } from '../platform/Pressable';
import { useIsSettled } from './useIsSettled';

/** Holds buttons that move money or lead away from a receipt. They take no tap until their screen has settled. */
export function SettledTaps({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) {
  return (
    <GuardedTaps value>
      <View style={[style, { pointerEvents: useIsSettled() ? 'auto' : 'none' }]}>{children}</View>
    </GuardedTaps>
  );
}
