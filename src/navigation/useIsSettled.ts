import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';

const moment = 1200;

/**
 * Whether the screen has been in front for a moment. A tap before was meant for the last screen: it must not move
 * money here, nor take a receipt away unread.
 */
export function useIsSettled() {
  const isFocused = useIsFocused();
  const [isSettled, setIsSettled] = useState(false);
  useEffect(() => {
    if (!isFocused) return;
    const timer = setTimeout(() => setIsSettled(true), moment);
    return () => {
      clearTimeout(timer);
      setIsSettled(false);
    };
  }, [isFocused]);
  return isSettled;
}
