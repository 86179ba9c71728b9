import { useIsFocused } from '@react-navigation/native';

import { useHardwareBack } from '../platform/useHardwareBack';

/** Answers the phone's Back for the screen in front: one that is covered has no say. */
export function useScreenBack(onBack: () => void, enabled = true) {
  const answer = () => {
    onBack();
    return true;
  };
  useHardwareBack(answer, useIsFocused() && enabled);
}
