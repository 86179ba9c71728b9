import { useState, type ReactNode, type Ref } from 'react';
import { StyleSheet, Text, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { useSight, type Focusable } from '../../forms/sight';
import { Colors } from '../Colors';
import { FieldMessage } from './FieldMessage';
import { useControlProps, type ControlProps, type Use } from './useControlProps';

/** What every boxed field takes from its screen. */
export interface BoxProps {
  ref?: Ref<Focusable>;
  /** stands above the box; without one, the placeholder names the field to screen readers */
  label?: string;
  placeholder?: string;
  /** A message: it shows under the box and turns the field red. */
  error?: string;
  /** Turns the field red without a text. */
  error2?: string;
  style?: StyleProp<ViewStyle>;
  borderStyle?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  inputStyle?: StyleProp<TextStyle>;
}

interface LabelledBoxProps extends Omit<BoxProps, 'inputStyle'> {
  disabled?: boolean;
  isLabelHidden?: boolean;
  /** A press on the label uses the control, too. */
  isOpenedByLabel?: boolean;
  numberOfLines?: number;
  /** the control, which fills the box so that a touch anywhere reaches it */
  children: (control: ControlProps, use: Use) => ReactNode;
}

/** A grey box with its label above it. */
export function LabelledBox({
  ref,
  label = '',
  placeholder = '',
  error,
  error2,
  disabled,
  style,
  borderStyle,
  labelStyle,
  isLabelHidden,
  isOpenedByLabel,
  numberOfLines,
  children,
}: LabelledBoxProps) {
  const [isActive, setIsActive] = useState(false);
  const isInvalid = Boolean(error || error2);
  const sight = useSight(ref);
  const { messageId, controlProps } = useControlProps(label || placeholder, error, isInvalid);
  return (
    <View ref={sight} style={[styles.field, style]}>
      {label !== '' && !isLabelHidden && (
        <Text
          aria-hidden
          numberOfLines={numberOfLines}
          style={[styles.label, isInvalid && styles.invalidLabel, labelStyle]}
          onPress={isOpenedByLabel && !disabled ? () => setIsActive(true) : undefined}
        >
          {label}
        </Text>
      )}
      <View
        style={[
          styles.box,
          borderStyle,
          isActive && styles.activeBox,
          isInvalid && styles.invalidBox,
          disabled && styles.disabled,
        ]}
      >
        {children({ ...controlProps, style: styles.control }, { isActive, setIsActive })}
      </View>
      <FieldMessage id={messageId} message={error} />
    </View>
  );
}

const styles = StyleSheet.create({
  field: { marginTop: 12, marginBottom: 8 },
  label: { marginBottom: 6, fontFamily: 'Poppins-Medium', fontSize: 13, color: Colors.yellow1 },
  invalidLabel: { color: Colors.error },
  box: {
    minHeight: 50,
    flexDirection: 'row',
    borderWidth: 1,
    borderColor: Colors.transparent,
    borderRadius: 10,
    backgroundColor: Colors.bg9,
  },
  activeBox: { borderColor: Colors.colorPrimary },
  invalidBox: { borderColor: Colors.red },
  disabled: { opacity: 0.6 },
  control: { flex: 1, justifyContent: 'center', paddingHorizontal: 12, borderRadius: 10 },
});
