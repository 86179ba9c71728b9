import { useDrawerStatus } from '@react-navigation/drawer';
import { useEffect } from 'react';
import { useSharedValue, withTiming } from 'react-native-reanimated';

/** In the browser the framework only tells whether the drawer is open: this fills in the way between. */
export function useDrawerProgress() {
  const target = useDrawerStatus() === 'open' ? 1 : 0;
  const progress = useSharedValue(target);
  useEffect(() => {
    progress.value = withTiming(target, { duration: 300 });
  }, [progress, target]);
  return progress;
}
