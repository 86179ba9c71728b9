import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useState } from 'react';
import {
  Pressable,
  StyleSheet,
  Text,
  TextInput,
  type KeyboardTypeOptions,
  type TextInputProps,
} from 'react-native';

import { Colors } from './Colors';
import { LabelledBox, type BoxProps } from './LabelledBox';

interface InputFieldProps extends BoxProps {
  value?: string;
  onChangeText?: (text: string) => void;
  keyboardType?: KeyboardTypeOptions;
  maxLength?: number;
  autoCapitalize?: TextInputProps['autoCapitalize'];
  /** The text is hidden until the eye is pressed. */
  hasPassword?: boolean;
  passwordIconColor?: string;
  disabled?: boolean;
  /** Turns the field red without a text. */
  error2?: string;
}

export function InputField({
  value = '',
  onChangeText,
  keyboardType,
  maxLength,
  autoCapitalize,
  hasPassword = false,
  passwordIconColor = Colors.text4,
  disabled,
  borderStyle,
  inputStyle,
  ...box
}: InputFieldProps) {
  const [isHidden, setIsHidden] = useState(hasPassword);
  const [isFocused, setIsFocused] = useState(false);
  const isInvalid = Boolean(box.error || box.error2);
  return (
    <LabelledBox {...box} borderStyle={[isFocused && styles.focused, isInvalid && styles.invalid, borderStyle]}>
      {({ style, ...control }) => (
        <>
          {disabled ? (
            <Text style={[styles.text, styles.fixedText, !value && styles.placeholder, inputStyle]}>
              {value || box.placeholder}
            </Text>
          ) : (
            <TextInput
              {...control}
              style={[styles.text, style, inputStyle]}
              value={value}
              onChangeText={onChangeText}
              onFocus={() => setIsFocused(true)}
              onBlur={() => setIsFocused(false)}
              placeholder={box.placeholder}
              placeholderTextColor={Colors.text8}
              keyboardType={keyboardType}
              maxLength={maxLength}
              autoCapitalize={autoCapitalize}
              secureTextEntry={isHidden}
              returnKeyType="done"
              autoComplete="off"
              autoCorrect={false}
            />
          )}
          {hasPassword && (
            <Pressable
              role="button"
              aria-label={isHidden ? 'Show' : 'Hide'}
              style={styles.eye}
              onPress={() => setIsHidden(!isHidden)}
            >
              <MaterialIcons
                name={isHidden ? 'visibility' : 'visibility-off'}
                size={24}
                color={passwordIconColor}
              />
            </Pressable>
          )}
        </>
      )}
    </LabelledBox>
  );
}

const styles = StyleSheet.create({
  focused: { outlineWidth: 2, outlineStyle: 'solid', outlineColor: Colors.colorPrimary },
  invalid: { borderWidth: 1, borderColor: Colors.red },
  // The box shows the focus.
  text: { fontFamily: 'Roboto', fontSize: 13, color: Colors.text7, outlineStyle: 'solid', outlineWidth: 0 },
  fixedText: { flex: 1, alignSelf: 'center', paddingHorizontal: 12 },
  placeholder: { opacity: 0.3 },
  eye: { width: 48, alignItems: 'center', justifyContent: 'center' },
});
