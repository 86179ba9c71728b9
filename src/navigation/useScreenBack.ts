import { useIsFocused } from '@react-navigation/native';

import { useIsSending } from '../forms/sending';
import { useHardwareBack } from '../platform/useHardwareBack';

/**
 * Answers the phone's Back for the screen in front: one that is covered has no say, nor has one from which something is
 * being sent. Back leaves it whole then, since no earlier step can change what is on its way: by `leave` where an earlier
 * step, or nothing, lies beneath.
 */
export function useScreenBack(onBack: () => boolean, enabled = true, leave?: () => void) {
  const isFocused = useIsFocused();
  const isSending = useIsSending();
  const answer = () => {
    if (!isSending) return onBack();
    leave?.();
    return true;
  };
  useHardwareBack(answer, isFocused && (isSending ? leave !== undefined : enabled));
}
