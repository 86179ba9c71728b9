import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { Pressable } from '../../platform/Pressable';
import { Colors } from '../Colors';
import { choiceName, type Choice } from '../Options/choices';
import { Option, type Options } from '../Options/Option';
import { FloatingField, type FieldLook, type FieldProps } from './FloatingField';

interface FloatingDropdownProps<T extends Choice> extends FieldProps, FieldLook, Omit<Options<T>, 'hasFlag'> {
  value?: T;
  /** what an empty list says */
  none?: string;
  onChangeText: (option: T) => void;
}

/** Takes one choice from a list, in a box like those of the text fields around it. */
export function FloatingDropdown<T extends Choice>({
  value,
  options,
  isLoading,
  reload,
  failure,
  none,
  hasSearch,
  onChangeText,
  ...field
}: FloatingDropdownProps<T>) {
  const [isOpen, setIsOpen] = useState(false);
  const text = value && choiceName(value);
  // Nobody can choose from a list that never came.
  const missing = options?.length === 0 ? failure : undefined;
  return (
    <>
      <FloatingField
        focusBackground={Colors.colorPrimary2}
        {...field}
        error={missing ?? field.error}
        isActive={isOpen}
        isEmpty={!text}
        accessory={
          <MaterialIcons name="expand-more" size={20} color={Colors.text11} style={styles.chevron} />
        }
        accessoryWidth={20}
      >
        {({ style, ...control }) => (
          <Pressable
            {...control}
            role="combobox"
            aria-expanded={isOpen}
            accessibilityValue={{ text }}
            disabled={field.disabled}
            dim={0.8}
            style={style}
            onPress={() => setIsOpen(true)}
          >
            <Text numberOfLines={1} style={styles.text}>
              {text}
            </Text>
          </Pressable>
        )}
      </FloatingField>
      <Option
        visible={isOpen}
        label={field.label}
        value={value}
        options={options}
        isLoading={isLoading}
        reload={reload}
        failure={failure}
        none={none}
        hasSearch={hasSearch}
        onSelected={onChangeText}
        onClose={() => setIsOpen(false)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  text: { fontFamily: 'Poppins-Medium', fontSize: 14, color: Colors.text7 },
  chevron: { pointerEvents: 'none' },
});
