import { StyleSheet, Text, type TextProps } from 'react-native';

import { Colors } from '../Colors';
import { Regular } from '../letters';

/** What a dialog says. */
export function DialogText({ style, ...text }: TextProps) {
  return <Text {...text} style={[styles.text, style]} />;
}

const styles = StyleSheet.create({
  // With the room above the buttons, as much below as above.
  text: {
    // A long word, such as an address, breaks.
    maxWidth: '100%',
    marginTop: 16,
    marginBottom: 12,
    ...Regular.text,
    lineHeight: 21,
    textAlign: 'center',
    color: Colors.text11,
  },
});
