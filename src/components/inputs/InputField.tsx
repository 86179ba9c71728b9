import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { Pressable } from '../../platform/Pressable';
import { centred } from '../boxes';
import { Colors } from '../Colors';
import type { PictureKey } from '../ImgResource';
import { Picture } from '../Picture';
import { LabelledBox, type BoxProps } from './LabelledBox';
import { TextEntry, type TextProps } from './TextEntry';
import { tooLong } from './tooLong';

interface InputFieldProps extends BoxProps, TextProps {
  /** The text is hidden until the eye is pressed. */
  hasPassword?: boolean;
  passwordIconColor?: string;
  disabled?: boolean;
  icon?: PictureKey;
}

export function InputField({
  ref,
  value = '',
  onChangeText,
  filter,
  keyboardType,
  maxLength,
  autoCapitalize,
  autoComplete,
  hasPassword = false,
  passwordIconColor = Colors.text9,
  disabled,
  icon,
  inputStyle,
  ...box
}: InputFieldProps) {
  const [isHidden, setIsHidden] = useState(hasPassword);
  return (
    <LabelledBox {...box} error={tooLong(value, maxLength) ?? box.error}>
      {({ style, ...control }, { setIsActive }) => (
        <>
          {icon && <Picture name={icon} style={styles.icon} />}
          {disabled ? (
            <Text style={[styles.text, styles.fixedText, !value && styles.placeholder, inputStyle]}>
              {value || box.placeholder}
            </Text>
          ) : (
            <TextEntry
              {...control}
              ref={ref}
              style={[styles.text, style, inputStyle]}
              value={value}
              onChangeText={onChangeText}
              filter={filter}
              onFocusChange={setIsActive}
              placeholder={box.placeholder}
              placeholderTextColor={Colors.text9}
              keyboardType={keyboardType}
              maxLength={maxLength}
              autoCapitalize={autoCapitalize}
              autoComplete={autoComplete}
              secureTextEntry={hasPassword}
              isRevealed={!isHidden}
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
  text: { fontFamily: 'Roboto', fontSize: 13, color: Colors.text7 },
  icon: { alignSelf: 'center', width: 20, height: 20, marginLeft: 12 },
  fixedText: { flex: 1, alignSelf: 'center', paddingHorizontal: 12 },
  placeholder: { color: Colors.text9 },
  eye: { width: 48, ...centred, borderRadius: 10 },
});
