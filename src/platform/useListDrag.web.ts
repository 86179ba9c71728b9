import { useRef } from 'react';
import type { GestureResponderEvent, NativeTouchEvent, ScrollViewProps } from 'react-native';

/** A browser tells of no drag: the wheel and the finger show the way. */
export function useListDrag(onDrag: (isDown: boolean) => void): ScrollViewProps {
  const finger = useRef(0);
  const touches = {
    onTouchStart: ({ nativeEvent }: GestureResponderEvent) => {
      finger.current = heightOf(nativeEvent);
    },
    onTouchMove: ({ nativeEvent }: GestureResponderEvent) => {
      const height = heightOf(nativeEvent);
      const way = finger.current - height;
      // A swipe to the side is never quite level.
      if (Math.abs(way) < 10) return;
      onDrag(way > 0);
      finger.current = height;
    },
    onWheel: ({ deltaY }: WheelEvent) => {
      if (deltaY !== 0) onDrag(deltaY > 0);
    },
  };
  return touches;
}

/** A browser's touch event has no place of its own, as a phone's has. */
const heightOf = ({ touches }: NativeTouchEvent) => touches[0]?.pageY ?? 0;
