import { StyleSheet } from 'react-native';

import { Medium } from '../letters';
import { FloatingField, type FieldLook, type FieldProps } from './FloatingField';
import { TextEntry, type TextProps } from './TextEntry';
import { tooLong } from './tooLong';

export interface TextFieldProps extends FieldProps, TextProps {
  secureTextEntry?: boolean;
}

interface FloatingInputProps extends TextFieldProps, FieldLook {
  /** The text of a masked field can be read for now. */
  isRevealed?: boolean;
}

/** The text field behind the kit's presets. The screen owns the text and gets every edit. */
export function FloatingInput({
  ref,
  value = '',
  onChangeText,
  filter,
  keyboardType,
  maxLength,
  secureTextEntry,
  isRevealed,
  autoComplete,
  autoCapitalize,
  ...field
}: FloatingInputProps) {
  return (
    <FloatingField {...field} error={tooLong(value, maxLength) ?? field.error} isEmpty={!value}>
      {({ style, ...control }, { setIsActive }) => (
        <TextEntry
          {...control}
          ref={ref}
          style={[styles.text, style]}
          value={value}
          onChangeText={onChangeText}
          filter={filter}
          onFocusChange={setIsActive}
          editable={!field.disabled}
          keyboardType={keyboardType}
          maxLength={maxLength}
          secureTextEntry={secureTextEntry}
          isRevealed={isRevealed}
          autoComplete={autoComplete}
          autoCapitalize={autoCapitalize ?? (keyboardType === 'email-address' ? 'none' : undefined)}
        />
      )}
    </FloatingField>
  );
}

const styles = StyleSheet.create({
  text: { paddingBottom: 0, ...Medium.text },
});
