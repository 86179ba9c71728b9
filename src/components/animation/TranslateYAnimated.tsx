import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import Animated, { useAnimatedStyle } from './animated';
import { useAnimatedNumber } from './useAnimatedNumber';

interface TranslateYAnimatedProps {
  /** how far below its place the content starts */
  y?: number;
  duration?: number;
  children: ReactNode;
}

/** Its content rises into place when it is first shown. */
export function TranslateYAnimated({ y, duration = 500, children }: TranslateYAnimatedProps) {
  const distance = y || 150;
  const progress = useAnimatedNumber(1, duration);
  const rise = useAnimatedStyle(() => ({ transform: [{ translateY: (1 - progress.get()) * distance }] }));
  return <Animated.View style={[styles.fill, rise]}>{children}</Animated.View>;
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
