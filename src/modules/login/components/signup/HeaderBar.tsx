import { StyleSheet, Text, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { useAnimatedNumber } from '../../../../components/animation/useAnimatedNumber';
import { BackButton } from '../../../../components/BackButton';
import { Colors } from '../../../../components/Colors';

/** Steps leave this much room at their top. */
export const HEADER_HEIGHT = 50;

const stepCount = 8;
const lineHeight = 22;

interface HeaderBarProps {
  /** the wizard's step; the sign-up begins with 2 */
  indexScreen: number;
  onBack: () => void;
}

export function HeaderBar({ indexScreen, onBack }: HeaderBarProps) {
  return (
    <View style={styles.header}>
      <BackButton onPress={onBack} />
      {indexScreen > 1 && <Progress step={indexScreen - 1} />}
    </View>
  );
}

function Progress({ step }: { step: number }) {
  const progress = useAnimatedNumber(step, 400, step);
  const fill = useAnimatedStyle(() => ({ width: `${(100 * progress.value) / stepCount}%` }));
  const roll = useAnimatedStyle(() => ({ transform: [{ translateY: -progress.value * lineHeight }] }));

  return (
    <View
      role="progressbar"
      aria-label="Sign-up"
      aria-valuemin={0}
      aria-valuemax={stepCount}
      aria-valuenow={step}
      style={styles.progress}
    >
      <View style={styles.track}>
        <Animated.View style={[styles.fill, fill]} />
      </View>
      <View style={styles.counter}>
        <Animated.View style={roll}>
          {Array.from({ length: stepCount + 1 }, (_, number) => (
            <Text key={number} style={styles.number}>
              {number}
            </Text>
          ))}
        </Animated.View>
      </View>
      <Text style={[styles.number, styles.total]}>{`| ${stepCount}`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: HEADER_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: 20,
    backgroundColor: Colors.white2,
  },
  progress: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  track: {
    width: '32%',
    height: 6,
    marginHorizontal: 'auto',
    borderRadius: 3,
    backgroundColor: Colors.gray07,
  },
  fill: { height: 6, borderRadius: 3, backgroundColor: Colors.colorPrimary },
  counter: { height: lineHeight, overflow: 'hidden' },
  number: {
    fontFamily: 'Poppins-Medium',
    fontSize: 15,
    lineHeight,
    textAlign: 'right',
    color: Colors.text11,
  },
  total: { marginLeft: 5 },
});
