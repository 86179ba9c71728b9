import { useEffect } from 'react';
import { useSharedValue, withSpring, withTiming } from 'react-native-reanimated';

/** Moves to `target` at first and whenever that changes: evenly in the given time, or else with a spring. */
export function useAnimatedNumber(target: number, duration?: number, from = 0) {
  const number = useSharedValue(from);
  useEffect(() => {
    number.value = duration === undefined ? withSpring(target) : withTiming(target, { duration });
  }, [duration, number, target]);
  return number;
}
