import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { GuardedTaps } from '../platform/Pressable';
import { renewTap } from '../platform/strayTap';
import { useIsSettled } from './useIsSettled';

/** Holds buttons that move money or lead away from a receipt. They take no tap until their screen has settled. */
export function SettledTaps({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) {
  const isSettled = useIsSettled();
  return (
    <GuardedTaps value>
      <View style={[style, !isSettled && styles.held]} onTouchStart={isSettled ? undefined : renewTap}>
        {children}
      </View>
    </GuardedTaps>
  );
}

const styles = StyleSheet.create({ held: { pointerEvents: 'box-only' } });
