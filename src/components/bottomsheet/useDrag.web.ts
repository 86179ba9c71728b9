import { useState } from 'react';
import { PanResponder, type PanResponderCallbacks } from 'react-native';

import { isReleasedUp } from './release';

/** In the browser the sheet goes to its resting places by a transition, and follows a finger without one. */
export function useDrag(low: number, isHigh = false) {
  const [isRaised, setIsRaised] = useState(isHigh);
  const [travel, setTravel] = useState(0);
  const [{ panHandlers }] = useState(() => {
    const release: PanResponderCallbacks['onPanResponderRelease'] = (_, { dy, vy }) => {
      setTravel(0);
      setIsRaised((wasUp) => isReleasedUp({ wasUp, travel: dy, velocity: 1000 * vy, low }));
    };
    return PanResponder.create({
      onMoveShouldSetPanResponder: (_, { dy }) => Math.abs(dy) > 5,
      onPanResponderMove: (_, { dy }) => setTravel(dy),
      onPanResponderRelease: release,
      onPanResponderTerminate: release,
    });
  });
  const offset = Math.min(low, Math.max(0, (isRaised ? 0 : low) + travel));
  return {
    isRaised,
    drag: () => panHandlers,
    raise: () => setIsRaised(true),
    shift: {
      transform: [{ translateY: offset }],
      transitionProperty: 'transform',
      transitionDuration: travel === 0 ? '300ms' : '0ms',
    },
  };
}
