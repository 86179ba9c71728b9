import { useState } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { clamp, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { isReleasedUp } from './release';

/** Lets a sheet follow a finger between its two resting places, `low` and the top. */
export function useDrag(low: number, isHigh = false) {
  const [isRaised, setIsRaised] = useState(isHigh);
  const offset = useSharedValue(isHigh ? 0 : low);
  const start = useSharedValue(low);

  const drag = () =>
    Gesture.Pan()
      .activeOffsetY([-5, 5])
      .onStart(() => {
        start.set(offset.get());
      })
      .onUpdate(({ translationY }) => {
        offset.set(clamp(start.get() + translationY, 0, low));
      })
      .onEnd(({ translationY, velocityY }) => {
        const isUp = isReleasedUp({
          wasUp: start.get() === 0,
          travel: translationY,
          velocity: velocityY,
          low,
        });
        offset.set(withTiming(isUp ? 0 : low));
        scheduleOnRN(setIsRaised, isUp);
      });

  return {
    isRaised,
    drag,
    raise() {
      offset.set(withTiming(0));
      setIsRaised(true);
    },
    shift: useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] })),
  };
}
