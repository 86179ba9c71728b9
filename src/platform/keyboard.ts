import { useKeyboardState } from 'react-native-keyboard-controller';

/** What makes room for the phone's keyboard. */
export {
  KeyboardAvoidingView,
  KeyboardAwareScrollView,
  KeyboardProvider,
} from 'react-native-keyboard-controller';

/** How much of the screen's foot the keyboard covers. */
export const useKeyboardHeight = () => useKeyboardState(({ height }) => height);

/** A drag on a list closes the keyboard that hides its end. */
export const dismissMode = 'on-drag' as const;
