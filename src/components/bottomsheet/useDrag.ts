import { useEffect, useEffectEvent, useState } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { clamp, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { isReleasedUp } from './release';

/** Lets a sheet follow a finger between its two resting places, `low` and the top, where a long one starts. */
export function useDrag(low: number, isLong: boolean) {
  const [wasRaised, setIsRaised] = useState<boolean>();
  const isRaised = wasRaised ?? isLong;
  const offset = useSharedValue(isRaised ? 0 : low);
  const start = useSharedValue(low);
  // Its content may come late, and need more room.
  const settle = useEffectEvent(() => offset.set(withTiming(isRaised ? 0 : low)));
  useEffect(() => settle(), [low, isLong]);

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
