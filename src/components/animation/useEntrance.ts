import { useEffect } from 'react';
import { useSharedValue, withTiming } from 'react-native-reanimated';

/** Goes from 0 to 1 once, when the component is first shown. */
export function useEntrance(duration: number) {
  const progress = useSharedValue(0);
  useEffect(() => {
    progress.value = withTiming(1, { duration });
  }, [duration, progress]);
  return progress;
}
