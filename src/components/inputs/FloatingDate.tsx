import { useState } from 'react';
import { StyleSheet, Text, type StyleProp, type TextStyle } from 'react-native';

import { Colors, Medium } from '../Colors';
import { DateControl } from '../datepicker/DateControl';
import { showDate, type PickerProps } from '../datepicker/dates';
import { FloatingField, type FieldLook, type FieldProps } from './FloatingField';

export interface DateFieldProps extends FieldProps, PickerProps {
  onChangeText: (date: Date) => void;
  dateTitle?: string;
  disabled?: boolean;
}

interface FloatingDateProps extends DateFieldProps, FieldLook {
  inputStyle?: StyleProp<TextStyle>;
}

/** The date field behind the kit's presets. The icon "time" gives its picker a time's words. */
export function FloatingDate({
  value,
  format,
  mode,
  minimumDate,
  maximumDate,
  dateTitle,
  onChangeText,
  inputStyle,
  ...field
}: FloatingDateProps) {
  const [isOpen, setIsOpen] = useState(false);
  const picker = { value, format, mode, minimumDate, maximumDate, dateTitle, icon: field.icon };
  return (
    <FloatingField focusBackground={Colors.colorPrimary2} {...field} isActive={isOpen} isEmpty={!value}>
      {(control) => (
        <DateControl
          {...picker}
          control={control}
          onPick={onChangeText}
          isOpen={isOpen}
          setIsOpen={setIsOpen}
          disabled={field.disabled}
        >
          <Text numberOfLines={1} style={[styles.text, inputStyle]}>
            {showDate(value, format)}
          </Text>
        </DateControl>
      )}
    </FloatingField>
  );
}

const styles = StyleSheet.create({
  text: { ...Medium.text, color: Colors.text7 },
});
