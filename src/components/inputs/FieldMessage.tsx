/*
 * Shows a field's message as an announced alert.
 */
import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';

import { Colors } from '../Colors';
import { LiveText } from '../LiveText';

interface FieldMessageProps {
  /**
   * Lets the field's control refer to this text.
   */
  id: string;
  message?: string;
  style?: StyleProp<TextStyle>;
}

/** Says under a field what is wrong with it. */
export function FieldMessage({ id, message, style }: FieldMessageProps) {
  // Undefined and the empty text draw nothing, so no margin is left under the field.
  if (!message) return null;
  return (
    <LiveText id={id} role="alert" aria-live="polite" style={[styles.message, style]}>
      {message}
    </LiveText>
  );
}

const styles = StyleSheet.create({
  message: { marginTop: 5, fontFamily: 'Roboto', fontSize: 13, color: Colors.error },
});
