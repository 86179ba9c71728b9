import { StyleSheet, Text, View } from 'react-native';
import Animated, { useAnimatedProps } from 'react-native-reanimated';
import Svg, { Circle } from 'react-native-svg';

import { useAnimatedNumber } from '../components/animation/useAnimatedNumber';
import { centred } from '../components/boxes';
import { Colors } from '../components/Colors';
import { Medium } from '../components/letters';

const size = 66;
const line = { cx: '50%', cy: '50%', r: 30, fill: 'none', strokeWidth: 6 };
const length = 2 * Math.PI * line.r;

const Arc = Animated.createAnimatedComponent(Circle);

export function ProgressRing({ percent }: { percent: number }) {
  const shown = useAnimatedNumber(percent, 1000);
  const arc = useAnimatedProps(() => ({ strokeDashoffset: length * (1 - shown.value / 100) }));

  return (
    <View role="progressbar" aria-valuenow={percent} style={styles.ring}>
      <Svg width={size} height={size} style={styles.arc}>
        <Circle {...line} stroke={Colors.white} strokeOpacity={0.2} />
        <Arc {...line} stroke={Colors.colorPrimary} strokeDasharray={length} animatedProps={arc} />
      </Svg>
      <Text style={styles.value}>{percent}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  ring: { width: size, height: size, ...centred },
  // The arc begins at the top.
  arc: { position: 'absolute', transform: [{ rotate: '-90deg' }] },
  value: { ...Medium.title, color: Colors.black },
});
