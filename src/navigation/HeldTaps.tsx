import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { GuardedTaps } from '../platform/Pressable';
import { renewTap } from '../platform/strayTap';

interface HeldTapsProps {
  isHeld: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Holds buttons that must not be hit by mistake. While it is held, they take no tap. */
export function HeldTaps({ isHeld, style, children }: HeldTapsProps) {
  return (
    <GuardedTaps value>
      <View style={[style, isHeld && styles.held]} onTouchStart={isHeld ? renewTap : undefined}>
        {children}
      </View>
    </GuardedTaps>
  );
}

const styles = StyleSheet.create({ held: { pointerEvents: 'box-only' } });
