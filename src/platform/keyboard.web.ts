/** A browser makes room for its keyboard by itself. */
export { Fragment as KeyboardProvider } from 'react';
export { ScrollView as KeyboardAwareScrollView, View as KeyboardAvoidingView } from 'react-native';
export const useKeyboardHeight = () => 0;

/** Here a list that grows shorter would pass for a drag, and take the focus from the search above it. */
export const dismissMode = 'none' as const;
