import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** The height that the floating tab bar takes of a screen's foot. Lists end above it. */
export function useTabBarRoom() {
  return useSafeAreaInsets().bottom + 100;
}
