import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { StyleSheet, Text } from 'react-native';

import { Colors } from '../Colors';
import { DateControl } from '../datepicker/DateControl';
import { showDate, type PickerProps } from '../datepicker/dates';
import { Size } from '../letters';
import { LabelledBox, type BoxProps } from './LabelledBox';

interface InputDateProps extends BoxProps, PickerProps {
  onChangeText: (date: Date) => void;
  /** "time" gives the picker a time's words. */
  icon?: string;
  dateTitle?: string;
}

export function InputDate({ inputStyle, ...props }: InputDateProps) {
  const text = showDate(props.value, props.format);
  return (
    <LabelledBox {...props} isOpenedByLabel>
      {(control, use) => (
        <>
          <DateControl {...props} {...use} control={control}>
            <Text numberOfLines={1} style={[styles.text, !text && styles.placeholder, inputStyle]}>
              {text || props.placeholder}
            </Text>
          </DateControl>
          {/* A browser's field in use has a button of its own there. */}
          {!use.isActive && (
            <MaterialIcons name="date-range" size={22} color={Colors.text11} style={styles.icon} />
          )}
        </>
      )}
    </LabelledBox>
  );
}

const styles = StyleSheet.create({
  text: { paddingRight: 30, fontFamily: 'Roboto', fontSize: Size.text, color: Colors.text7 },
  placeholder: { color: Colors.text9 },
  icon: { position: 'absolute', right: 12, alignSelf: 'center', pointerEvents: 'none' },
});
