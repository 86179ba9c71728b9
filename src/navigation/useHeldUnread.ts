import { useIsFocused, usePreventRemove } from '@react-navigation/native';

import { useIsSettled } from './useIsSettled';
import { useScreenBack } from './useScreenBack';

/** For a page that tells a result: a Back that was meant for the last screen, or step, doesn't close it unread. */
export function useHeldUnread() {
  const isFocused = useIsFocused();
  const isSettled = useIsSettled();
  usePreventRemove(isFocused && !isSettled, () => {});
  useScreenBack(() => {}, !isSettled);
}
