import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import Animated, { useAnimatedStyle } from '../../components/animation/animated';
import { useAnimatedNumber } from '../../components/animation/useAnimatedNumber';
import { BackButton } from '../../components/BackButton';
import { inRow } from '../../components/boxes';
import { Colors } from '../../components/Colors';

interface HeaderBarProps {
  /** counted from 1; before that, only the way back shows */
  step: number;
  count: number;
  onBack: () => void;
}

/** The top of a registration wizard, which stays while the steps change. */
export function HeaderBar({ step, count, onBack }: HeaderBarProps) {
  return (
    <View style={styles.header}>
      <BackButton onPress={onBack} />
      {step > 0 && <Progress step={step} count={count} />}
    </View>
  );
}

function Progress({ step, count }: Omit<HeaderBarProps, 'onBack'>) {
  const progress = useAnimatedNumber(step, 400, step);
  const fill = useAnimatedStyle(() => ({ width: `${(100 * progress.get()) / count}%` }));
  // A browser that enlarges texts alone makes lines higher, too.
  const [line, setLine] = useState(22);
  const roll = useAnimatedStyle(() => ({ transform: [{ translateY: -progress.get() * line }] }));

  return (
    // To a screen reader it is one text, not all the numbers through which it rolls.
    <View
      accessible
      role="progressbar"
      aria-label="Registration"
      aria-valuetext={`Step ${step} of ${count}`}
      aria-valuemin={0}
      aria-valuemax={count}
      aria-valuenow={step}
      style={styles.progress}
    >
      <View style={styles.track}>
        <Animated.View style={[styles.fill, fill]} />
      </View>
      <View style={[styles.counter, { height: line }]}>
        <Animated.View style={roll}>
          {Array.from({ length: count + 1 }, (_, number) => (
            // The counter rolls on by a line, whose height must not depend on the phone's text size.
            <Text key={number} allowFontScaling={false} style={styles.number}>
              {number}
            </Text>
          ))}
        </Animated.View>
      </View>
      <Text
        allowFontScaling={false}
        style={[styles.number, styles.total]}
        onLayout={({ nativeEvent }) => setLine(nativeEvent.layout.height)}
      >{`| ${count}`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { height: 50, ...inRow, paddingRight: 20 },
  progress: { flex: 1, ...inRow },
  track: {
    width: '32%',
    height: 6,
    marginHorizontal: 'auto',
    borderRadius: 3,
    backgroundColor: Colors.gray07,
  },
  fill: { height: 6, borderRadius: 3, backgroundColor: Colors.colorPrimary },
  counter: { overflow: 'hidden' },
  number: {
    fontFamily: 'Poppins-Medium',
    fontSize: 15,
    lineHeight: 22,
    textAlign: 'right',
    color: Colors.text11,
  },
  total: { marginLeft: 5 },
});
