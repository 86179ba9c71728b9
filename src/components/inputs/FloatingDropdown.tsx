/*
 * Joins the floating box to a control that opens a sheet of choices. The box keeps whether the
 * sheet is open and passes that on through `use`; the chosen option goes straight to
 * `onChangeText`, and the new text appears once `value` changes.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { StyleSheet, Text } from 'react-native';

import { textScale } from '../../platform/textScale';
import { Colors } from '../Colors';
import { Medium } from '../letters';
import { choiceName, type Choice } from '../Options/choices';
import type { Options } from '../Options/Option';
import { ChoiceControl } from './ChoiceControl';
import { FloatingField, type FieldLook, type FieldProps } from './FloatingField';

interface FloatingDropdownProps<T extends Choice> extends FieldProps, FieldLook, Omit<Options<T>, 'hasFlag'> {
  value?: T;
  /** what an empty list says */
  none?: string;
  onChangeText: (option: T) => void;
}

/** Takes one choice from a list, in a box like those of the text fields around it. */
export function FloatingDropdown<T extends Choice>(props: FloatingDropdownProps<T>) {
  // Without a value this is undefined, and the label then lies in the empty box.
  const text = props.value && choiceName(props.value);
  // Nobody can choose from a list that never came.
  const missing = props.options?.length === 0 ? props.failure : undefined;
  // `error` follows the spread so that a failed list is told before the screen's own error. The
  // chevron is a glyph that grows with the text, so its room does too: 20 at a scale of 1, 30 at
  // 1.5.
  return (
    <FloatingField
      focusBackground={Colors.colorPrimary2}
      {...props}
      error={missing ?? props.error}
      isEmpty={!text}
      accessory={<MaterialIcons name="expand-more" size={20} color={Colors.text11} style={styles.chevron} />}
      accessoryWidth={20 * textScale}
    >
      {(control, use) => (
        <ChoiceControl {...props} {...use} control={control} text={text}>
          <Text numberOfLines={1} style={styles.text}>
            {text}
          </Text>
        </ChoiceControl>
      )}
    </FloatingField>
  );
}

const styles = StyleSheet.create({
  text: { ...Medium.text, color: Colors.text7 },
  chevron: { pointerEvents: 'none' },
});
