import { Image, Text, View, type ViewStyle } from 'react-native';

/**
 * The browser moves things by itself, once it knows where they go and how long that takes. So an animated number is at
 * its target at once, and start-up does without the library, which is as large as all else that it loads.
 */
const Animated = { Image, Text, View };
export default Animated;

/** how long the slowest number takes that the style being made reads */
let duration = 0;

export function animatedNumber(number: number, milliseconds: number) {
  return {
    get() {
      duration = Math.max(duration, milliseconds);
      return number;
    },
  };
}

export const useAnimatedStyle = withTransition;

function withTransition(style: () => ViewStyle) {
  duration = 0;
  return { ...style(), transitionProperty: 'all', transitionDuration: `${duration}ms` };
}

/** Between the nearest two points of `input`, and no further than its ends. */
export function interpolate(number: number, input: readonly number[], output: readonly number[]) {
  const [from = 0, to = 0] = output;
  const [start = 0, end = 1] = input;
  if (number > end && input.length > 2) return interpolate(number, input.slice(1), output.slice(1));
  return from + (to - from) * Math.min(1, Math.max(0, (number - start) / (end - start)));
}

const isMotionReduced = matchMedia('(prefers-reduced-motion: reduce)').matches;
export const useReducedMotion = () => isMotionReduced;
