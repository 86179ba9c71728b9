import { useReducer, useState } from 'react';
import { PanResponder, type PanResponderCallbacks } from 'react-native';

import { isReleasedUp } from './release';

/** In the browser the sheet goes to its resting places by a transition, and follows a finger without one. */
export function useDrag(low: number, isLong: boolean) {
  const [wasRaised, release] = useReducer(
    (wasUp: boolean | undefined, move: { travel: number; velocity: number }) =>
      isReleasedUp({ wasUp: wasUp ?? isLong, ...move, low }),
    undefined,
  );
  const isRaised = wasRaised ?? isLong;
  const [travel, setTravel] = useState(0);
  const [{ panHandlers }] = useState(() => {
    const onEnd: PanResponderCallbacks['onPanResponderRelease'] = (_, { dy, vy }) => {
      setTravel(0);
      release({ travel: dy, velocity: 1000 * vy });
    };
    return PanResponder.create({
      onMoveShouldSetPanResponder: (_, { dy }) => Math.abs(dy) > 5,
      onPanResponderMove: (_, { dy }) => setTravel(dy),
      onPanResponderRelease: onEnd,
      onPanResponderTerminate: onEnd,
    });
  });
  const offset = Math.min(low, Math.max(0, (isRaised ? 0 : low) + travel));
  return {
    isRaised,
    drag: () => panHandlers,
    raise: () => release({ travel: -Infinity, velocity: 0 }),
    shift: {
      transform: [{ translateY: offset }],
      transitionProperty: 'transform',
      transitionDuration: travel === 0 ? '300ms' : '0ms',
    },
  };
}
