import { useDrawerStatus } from '@react-navigation/drawer';

import { useAnimatedNumber } from './useAnimatedNumber';

/** In the browser the framework only tells whether the drawer is open: this fills in the way between. */
export function useDrawerProgress() {
  const target = useDrawerStatus() === 'open' ? 1 : 0;
  return useAnimatedNumber(target, 300, target);
}
