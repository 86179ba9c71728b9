/** Within it, a phone's views feel drags and pinches. */
export { GestureHandlerRootView as GestureRoot } from 'react-native-gesture-handler';
