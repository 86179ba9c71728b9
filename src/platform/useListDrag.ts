import { useRef } from 'react';
import type { ScrollViewProps } from 'react-native';

/**
 * Tells which way a member drags a list: on down it, or back to its top. What moves on after the finger has
 * left, or by itself, doesn't count. The result goes into the list's properties.
 */
export function useListDrag(onDrag: (isDown: boolean) => void): ScrollViewProps {
  const isUnderWay = useRef(false);
  const offset = useRef(0);
  return {
    scrollEventThrottle: 16,
    onScrollBeginDrag: () => {
      isUnderWay.current = true;
    },
    onScrollEndDrag: () => {
      isUnderWay.current = false;
    },
    onScroll: ({ nativeEvent }) => {
      // Above the top a pull only stretches the list.
      const y = Math.max(0, nativeEvent.contentOffset.y);
      if (isUnderWay.current && y !== offset.current) onDrag(y > offset.current);
      offset.current = y;
    },
  };
}
