import { useRef } from 'react';
import type { GestureResponderEvent, ScrollViewProps } from 'react-native';

/** A browser tells of no drag: the wheel and the finger show the way. */
export function useListDrag(onDrag: (isDown: boolean) => void): ScrollViewProps {
  const finger = useRef(0);
  const touches = {
    onTouchStart: ({ nativeEvent }: GestureResponderEvent) => {
      finger.current = nativeEvent.pageY;
    },
    onTouchMove: ({ nativeEvent }: GestureResponderEvent) => {
      const way = finger.current - nativeEvent.pageY;
      // A swipe to the side is never quite level.
      if (Math.abs(way) < 10) return;
      onDrag(way > 0);
      finger.current = nativeEvent.pageY;
    },
    onWheel: ({ deltaY }: WheelEvent) => {
      if (deltaY !== 0) onDrag(deltaY > 0);
    },
  };
  return touches;
}
