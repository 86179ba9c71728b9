import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { Pressable } from '../../platform/Pressable';
import { Colors } from '../Colors';
import { CountryFlag } from '../CountryFlag';
import type { PictureKey } from '../ImgResource';
import type { Choice } from '../Options/choices';
import { Option, type Options } from '../Options/Option';
import { Picture } from '../Picture';
import { LabelledBox, type BoxProps } from './LabelledBox';

export interface InputDropdownProps<T extends Choice> extends BoxProps, Options<T> {
  /** the current choice, as the field shows it */
  value?: string;
  /** the current choice itself, where several may be shown alike */
  chosen?: T;
  onChangeText: (option: T) => void;
  disabled?: boolean;
  /** A country's two-letter code: the field shows its flag, and `value` as a dialling code. */
  country?: string;
  icon?: PictureKey;
  iconColor?: string;
  numberOfLines?: number;
  isLabelHidden?: boolean;
}

/** Takes one choice from a list, which opens in a sheet. */
export function InputDropdown<T extends Choice>({
  value = '',
  chosen,
  options,
  isLoading,
  reload,
  failure,
  hasFlag,
  hasSearch,
  tickColor,
  onChangeText,
  disabled,
  country,
  icon,
  iconColor = Colors.text11,
  inputStyle,
  ...box
}: InputDropdownProps<T>) {
  const [isOpen, setIsOpen] = useState(false);
  const open = () => setIsOpen(true);
  const text = country ? `+${value} ` : value;
  return (
    <>
      <LabelledBox {...box} isActive={isOpen} disabled={disabled} onPressLabel={disabled ? undefined : open}>
        {({ style, ...control }) => (
          <Pressable
            {...control}
            role="combobox"
            aria-expanded={isOpen}
            accessibilityValue={{ text }}
            disabled={disabled}
            dim={0.8}
            style={[style, styles.control]}
            onPress={open}
          >
            {icon && <Picture name={icon} style={styles.icon} />}
            {country && <CountryFlag country={country} />}
            <Text
              numberOfLines={box.numberOfLines}
              style={[styles.text, !text && styles.placeholder, inputStyle]}
            >
              {text || box.placeholder}
            </Text>
            <MaterialIcons name="expand-more" size={20} color={iconColor} />
          </Pressable>
        )}
      </LabelledBox>
      <Option
        visible={isOpen}
        label={box.label}
        value={chosen ?? value}
        options={options}
        isLoading={isLoading}
        reload={reload}
        failure={failure}
        hasFlag={hasFlag}
        hasSearch={hasSearch}
        tickColor={tickColor}
        onSelected={onChangeText}
        onClose={() => setIsOpen(false)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  control: { flexDirection: 'row', alignItems: 'center' },
  icon: { width: 20, height: 20, marginRight: 20 },
  text: { flex: 1, marginVertical: 6, fontFamily: 'Roboto', fontSize: 14, color: Colors.text7 },
  placeholder: { color: Colors.text9 },
});
