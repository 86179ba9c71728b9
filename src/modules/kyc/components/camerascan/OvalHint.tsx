import { useEffect, useState } from 'react';
import { Animated, Platform, StyleSheet } from 'react-native';

import { Colors } from '../../../../components/Colors';
import { Medium } from '../../../../components/letters';

/** Says what to do, and goes on saying it. */
export function OvalHint() {
  const [opacity] = useState(() => new Animated.Value(1));
  useEffect(() => {
    const fade = (toValue: number) =>
      Animated.timing(opacity, { toValue, duration: 700, useNativeDriver: Platform.OS !== 'web' });
    const pulse = Animated.loop(Animated.sequence([fade(0), fade(1)]));
    pulse.start();
    return pulse.stop;
  }, [opacity]);
  return <Animated.Text style={[styles.hint, { opacity }]}>Place your face in the oval</Animated.Text>;
}

const styles = StyleSheet.create({
  hint: {
    position: 'absolute',
    bottom: 20,
    width: '100%',
    ...Medium.text,
    textAlign: 'center',
    color: Colors.white,
  },
});
