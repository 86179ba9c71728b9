/** What moves by an animated number is drawn with these. Read it by `get`: the compiler takes a `value` for plain data. */
export { default, interpolate, useAnimatedStyle, useReducedMotion } from 'react-native-reanimated';
