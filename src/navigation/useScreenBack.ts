import { useIsFocused } from '@react-navigation/native';

import { useHardwareBack } from '../platform/useHardwareBack';
import { useIsSending } from '../store/sending';

/**
 * Answers the phone's Back for the screen in front: one that is covered has no say, nor has one from which something is
 * being sent. Back leaves it whole then, since no earlier step can change what is on its way.
 */
export function useScreenBack(onBack: () => boolean, enabled = true) {
  const isFocused = useIsFocused();
  const isSending = useIsSending();
  useHardwareBack(onBack, isFocused && enabled && !isSending);
}
