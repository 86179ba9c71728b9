import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withRepeat, withTiming } from 'react-native-reanimated';

import { Colors } from '../../../../components/Colors';

/** Says what to do, and goes on saying it. */
export function OvalHint() {
  const opacity = useSharedValue(1);
  useEffect(() => {
    opacity.value = withRepeat(withTiming(0, { duration: 700 }), -1, true);
  }, [opacity]);
  const pulse = useAnimatedStyle(() => ({ opacity: opacity.value }));
  return <Animated.Text style={[styles.hint, pulse]}>Place your face in the oval</Animated.Text>;
}

const styles = StyleSheet.create({
  hint: {
    position: 'absolute',
    bottom: 20,
    width: '100%',
    fontFamily: 'Poppins-Medium',
    fontSize: 14,
    textAlign: 'center',
    color: Colors.white,
  },
});
