/** What makes room for the phone's keyboard. */
export {
  KeyboardAvoidingView,
  KeyboardAwareScrollView,
  KeyboardProvider,
} from 'react-native-keyboard-controller';

/** A drag on a list closes the keyboard that hides its end. */
export const dismissMode = 'on-drag' as const;
