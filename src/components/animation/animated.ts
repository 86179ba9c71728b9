/** What moves by an animated number is drawn with these. */
export {
  default,
  interpolate,
  useAnimatedStyle,
  useReducedMotion,
  type SharedValue,
} from 'react-native-reanimated';
