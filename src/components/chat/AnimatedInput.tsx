import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Colors } from '../Colors';
import { FieldMessage } from '../inputs/FieldMessage';
import { TextEntry, type TextProps } from '../inputs/TextEntry';
import { useControlProps } from '../inputs/useControlProps';
import { Regular } from '../letters';

interface AnimatedInputProps extends TextProps {
  label: string;
  error?: string;
}

/** The field in which messages are written: it takes several lines, and its label makes way for them. */
export function AnimatedInput({ label, error, ...text }: AnimatedInputProps) {
  const [isFocused, setIsFocused] = useState(false);
  const { messageId, controlProps } = useControlProps(label, error, Boolean(error));
  return (
    <View style={styles.field}>
      <TextEntry
        {...text}
        {...controlProps}
        multiline
        submitBehavior="blurAndSubmit"
        placeholder={label}
        placeholderTextColor={error ? Colors.error : Colors.text9}
        style={[styles.box, isFocused && styles.focused, Boolean(error) && styles.invalid]}
        onFocusChange={setIsFocused}
      />
      <FieldMessage id={messageId} message={error} />
    </View>
  );
}

const styles = StyleSheet.create({
  field: { flex: 1 },
  box: {
    minHeight: 56,
    maxHeight: 116,
    paddingVertical: 17,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderColor: Colors.border4,
    borderRadius: 10,
    ...Regular.text,
    lineHeight: 20,
    backgroundColor: Colors.bg9,
  },
  focused: { borderColor: Colors.colorPrimary, backgroundColor: Colors.colorPrimary2 },
  invalid: { borderColor: Colors.red },
});
