import { getDefaultHeaderHeight } from '@react-navigation/elements';
import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** The height of the standard header, without the phone's own bar: for screens that draw their own top. */
export function useBarHeight() {
  const { top } = useSafeAreaInsets();
  return getDefaultHeaderHeight(useWindowDimensions(), false, top) - top;
}
