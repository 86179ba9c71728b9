import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, Text } from 'react-native';

import { Colors } from '../../../../components/Colors';
import { useCountdown } from '../../../../components/useCountdown';
import { useOnOpen } from '../../../../navigation/useOnOpen';

/** Counts down from 5 for as long as it is shown. */
export function CountDown({ onEnd }: { onEnd: () => void }) {
  const { seconds, start } = useCountdown(5);
  const end = useEffectEvent(onEnd);
  useOnOpen(start);
  useEffect(() => {
    const timer = setTimeout(() => end(), 5000);
    return () => clearTimeout(timer);
  }, []);
  return seconds > 0 && <Text style={styles.digit}>{seconds}</Text>;
}

const styles = StyleSheet.create({
  digit: {
    position: 'absolute',
    top: '20%',
    width: '100%',
    fontFamily: 'Poppins-Bold',
    fontSize: 30,
    textAlign: 'center',
    color: Colors.white,
  },
});
