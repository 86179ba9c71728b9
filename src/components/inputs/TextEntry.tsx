import type { Ref } from 'react';
import { StyleSheet, TextInput, type TextInputProps } from 'react-native';

import { Colors } from '../Colors';

/** What every text field takes from its screen, which owns the text and gets every edit. */
export interface TextProps extends Pick<TextInputProps, 'keyboardType' | 'maxLength' | 'autoCapitalize'> {
  ref?: Ref<TextInput>;
  value?: string;
  onChangeText?: (text: string) => void;
  /** what the field takes of a typed or pasted text */
  filter?: (text: string) => string;
}

interface TextEntryProps extends TextProps, Omit<TextInputProps, keyof TextProps | 'onFocus' | 'onBlur'> {
  onFocusChange: (isFocused: boolean) => void;
}

/** The text inside a field. The field's box shows the focus. */
export function TextEntry({ onChangeText, filter, onFocusChange, style, ...props }: TextEntryProps) {
  return (
    <TextInput
      returnKeyType="done"
      autoComplete="off"
      autoCorrect={false}
      {...props}
      style={[styles.text, style]}
      onChangeText={(text) => onChangeText?.(filter ? filter(text) : text)}
      onFocus={() => onFocusChange(true)}
      onBlur={() => onFocusChange(false)}
    />
  );
}

const styles = StyleSheet.create({
  text: { color: Colors.text7, outlineStyle: 'solid', outlineWidth: 0 },
});
