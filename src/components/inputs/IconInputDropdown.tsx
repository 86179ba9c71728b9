import { StyleSheet } from 'react-native';

import { Colors } from '../Colors';
import type { Choice } from '../Options/choices';
import { FIELD_HEIGHT } from './FloatingField';
import { InputDropdown, type InputDropdownProps } from './InputDropdown';

/** A dropdown that looks like the fields with a floating label. Its label only titles the sheet. */
export function IconInputDropdown<T extends Choice>(props: InputDropdownProps<T>) {
  const isPlaceholder = !props.value && !props.country;
  return (
    <InputDropdown
      {...props}
      isLabelHidden
      style={[styles.field, props.style]}
      borderStyle={[styles.box, props.borderStyle]}
      inputStyle={[
        styles.text,
        isPlaceholder && styles.placeholder,
        Boolean(props.error) && styles.invalid,
        props.inputStyle,
      ]}
    />
  );
}

const styles = StyleSheet.create({
  field: { marginTop: 8 },
  box: {
    height: FIELD_HEIGHT,
    borderWidth: 2,
    borderColor: Colors.border3,
    backgroundColor: Colors.transparent,
  },
  text: { fontFamily: 'Poppins-Medium' },
  placeholder: { color: Colors.text9 },
  invalid: { color: Colors.error },
});
