import { useState } from 'react';
import { StyleSheet, TextInput, type KeyboardTypeOptions, type TextInputProps } from 'react-native';

import { Colors } from '../Colors';
import { FloatingField, type FieldLook, type FieldProps } from './FloatingField';

export interface TextFieldProps extends FieldProps {
  value?: string;
  onChangeText?: (text: string) => void;
  keyboardType?: KeyboardTypeOptions;
  maxLength?: number;
  secureTextEntry?: boolean;
  autoCapitalize?: TextInputProps['autoCapitalize'];
}

interface FloatingInputProps extends TextFieldProps, FieldLook {
  disabled?: boolean;
}

/** The text field behind the kit's presets. The screen owns the text and gets every edit. */
export function FloatingInput({
  value = '',
  onChangeText,
  keyboardType,
  maxLength,
  secureTextEntry,
  autoCapitalize = keyboardType === 'email-address' ? 'none' : undefined,
  disabled,
  ...field
}: FloatingInputProps) {
  const [isFocused, setIsFocused] = useState(false);
  return (
    <FloatingField {...field} isActive={isFocused} isEmpty={!value}>
      {({ style, ...control }) => (
        <TextInput
          {...control}
          style={[styles.text, style]}
          value={value}
          onChangeText={onChangeText}
          onFocus={() => setIsFocused(true)}
          onBlur={() => setIsFocused(false)}
          editable={!disabled}
          keyboardType={keyboardType}
          maxLength={maxLength}
          secureTextEntry={secureTextEntry}
          returnKeyType="done"
          autoComplete="off"
          autoCorrect={false}
          autoCapitalize={autoCapitalize}
        />
      )}
    </FloatingField>
  );
}

const styles = StyleSheet.create({
  text: {
    paddingBottom: 0,
    fontFamily: 'Poppins-Medium',
    fontSize: 14,
    color: Colors.text7,
    // The box shows the focus, in place of the browser's ring.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
