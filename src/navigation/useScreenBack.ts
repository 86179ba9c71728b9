import { useIsFocused } from '@react-navigation/native';

import { useHardwareBack } from '../platform/useHardwareBack';

/** Answers the phone's Back for the screen in front: one that is covered has no say. */
export function useScreenBack(onBack: () => boolean, enabled = true) {
  const isFocused = useIsFocused();
  useHardwareBack(onBack, isFocused && enabled);
}
