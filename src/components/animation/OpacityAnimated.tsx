import type { ComponentType } from 'react';
import { StyleSheet } from 'react-native';

import Animated, { useAnimatedStyle } from './animated';
import { useAnimatedNumber } from './useAnimatedNumber';

/** Makes a screen fade in when it is first shown. */
export function OpacityAnimated<Props extends object>(Screen: ComponentType<Props>, duration?: number) {
  return function FadingIn(props: Props) {
    const progress = useAnimatedNumber(1, duration || 500);
    const fade = useAnimatedStyle(() => ({ opacity: progress.get() }));
    return (
      <Animated.View style={[styles.fill, fade]}>
        <Screen {...props} />
      </Animated.View>
    );
  };
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
