/*
 * Joins the floating box to the date control. The box keeps whether the field is active and hands
 * that, with its setter, to the control, which shows the formatted date.
 */
import { StyleSheet, Text, type StyleProp, type TextStyle } from 'react-native';

import { Colors } from '../Colors';
import { DateControl } from '../datepicker/DateControl';
import { showDate, type PickerProps } from '../datepicker/dates';
import { Medium } from '../letters';
import { FloatingField, type FieldLook, type FieldProps } from './FloatingField';

export interface DateFieldProps extends FieldProps, PickerProps {
  onChangeText: (date: Date) => void;
  dateTitle?: string;
  disabled?: boolean;
}

/**
 * Presets set the look through these props, as the grey one does with `isGrey`.
 */
interface FloatingDateProps extends DateFieldProps, FieldLook {
  inputStyle?: StyleProp<TextStyle>;
}

/** The date field behind the kit's presets. The icon "time" gives its picker a time's words. */
export function FloatingDate({ inputStyle, ...props }: FloatingDateProps) {
  // `focusBackground` stands before the spread, so a preset may replace it; `isEmpty` stands after
  // it, so the value alone decides where the label lies.
  return (
    <FloatingField focusBackground={Colors.colorPrimary2} {...props} isEmpty={!props.value}>
      {(control, use) => (
        <DateControl {...props} {...use} control={control}>
          <Text numberOfLines={1} style={[styles.text, inputStyle]}>
            {showDate(props.value, props.format)}
          </Text>
        </DateControl>
      )}
    </FloatingField>
  );
}

const styles = StyleSheet.create({
  text: { ...Medium.text, color: Colors.text7 },
});
