import { StyleSheet, Text, View } from 'react-native';
import Animated, { useAnimatedProps } from 'react-native-reanimated';
import Svg, { Circle } from 'react-native-svg';

import { useAnimatedNumber } from '../components/animation/useAnimatedNumber';
import { Colors, Medium } from '../components/Colors';

const radius = 30;
const stroke = 6;
const size = 2 * radius + stroke;
const length = 2 * Math.PI * radius;

const Arc = Animated.createAnimatedComponent(Circle);

export function ProgressRing({ percent }: { percent: number }) {
  const shown = useAnimatedNumber(percent, 1000);
  const arc = useAnimatedProps(() => ({ strokeDashoffset: length * (1 - shown.value / 100) }));

  return (
    <View role="progressbar" aria-valuenow={percent} style={styles.ring}>
      <Svg width={size} height={size} style={styles.arc}>
        <Circle
          cx={size / 2}
          cy={size / 2}
          r={radius}
          stroke={Colors.white}
          strokeOpacity={0.2}
          strokeWidth={stroke}
          fill="none"
        />
        <Arc
          cx={size / 2}
          cy={size / 2}
          r={radius}
          stroke={Colors.colorPrimary}
          strokeWidth={stroke}
          strokeDasharray={length}
          fill="none"
          animatedProps={arc}
        />
      </Svg>
      <Text style={styles.value}>{percent}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  ring: { width: size, height: size, alignItems: 'center', justifyContent: 'center' },
  // The arc begins at the top.
  arc: { position: 'absolute', transform: [{ rotate: '-90deg' }] },
  value: { ...Medium.title, color: Colors.black },
});
