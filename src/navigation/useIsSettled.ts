import { useIsFocused } from '@react-navigation/native';

import { useIsReadable } from './useIsReadable';

/**
 * Whether the screen has been in front for a moment. A tap before was meant for the last screen: it must not move
 * money here, nor take a receipt away unread.
 */
export const useIsSettled = () => useIsReadable(useIsFocused());
