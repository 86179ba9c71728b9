import { useState, type ReactNode, type Ref } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { useSight, type Focusable } from '../../forms/sight';
import { textScale } from '../../platform/textScale';
import Animated, { useAnimatedStyle } from '../animation/animated';
import { useAnimatedNumber } from '../animation/useAnimatedNumber';
import { inRow } from '../boxes';
import { Colors } from '../Colors';
import type { PictureKey } from '../ImgResource';
import { Picture } from '../Picture';
import { FieldMessage } from './FieldMessage';
import { useControlProps, type ControlProps, type Use } from './useControlProps';

/** What every field with a floating label takes from its screen. */
export interface FieldProps {
  ref?: Ref<Focusable>;
  label: string;
  /** A message: it shows under the box and turns the field red. */
  error?: string;
  /** Turns the field red without a text. */
  error2?: string;
  icon?: PictureKey;
  style?: StyleProp<ViewStyle>;
}

/** What a kind of field chooses. */
export interface FieldLook {
  focusBackground?: string;
  /** A grey box without a border, whose label alone turns red. */
  isGrey?: boolean;
  borderStyle?: StyleProp<ViewStyle>;
  /** good news, which takes the place of an error */
  notice?: string | false;
  messageStyle?: StyleProp<TextStyle>;
  /** stands left of the box */
  prefix?: ReactNode;
  /** the box's share of the row when it has a prefix */
  besidePrefix?: StyleProp<ViewStyle>;
  /** stands at the box's right end; what is no button there lets touches through to the control */
  accessory?: ReactNode;
  accessoryWidth?: number;
  disabled?: boolean;
  /** Stands in the empty box in place of the label. */
  placeholder?: string;
}

interface FloatingFieldProps extends FieldProps, FieldLook {
  isEmpty: boolean;
  /** the control, which fills the box so that a touch anywhere reaches it */
  children: (control: ControlProps, use: Use) => ReactNode;
}

/** A box whose label lies in it like a placeholder and makes way, upwards, for the member's text. */
export function FloatingField({
  ref,
  label,
  error,
  error2,
  icon,
  style,
  focusBackground = Colors.bg14,
  isGrey,
  borderStyle,
  notice,
  messageStyle,
  prefix,
  besidePrefix,
  accessory,
  accessoryWidth = 44,
  disabled,
  placeholder = label,
  isEmpty,
  children,
}: FloatingFieldProps) {
  const [isActive, setIsActive] = useState(false);
  const isInvalid = !notice && Boolean(error || error2);
  const message = notice || error;
  const sight = useSight(ref);
  const { messageId, controlProps } = useControlProps(label, message, isInvalid);
  const isFloating = isActive || !isEmpty;
  const floating = useFloating(isFloating);
  const left = BOX_INSET + (icon ? 40 : 10);
  const right = 10 + (accessory ? accessoryWidth : 0);

  const box = (
    <View
      style={[
        styles.box,
        isGrey && styles.grey,
        isActive && { borderColor: Colors.colorPrimary, backgroundColor: focusBackground },
        isInvalid && styles.invalidBox,
        disabled && styles.disabled,
        borderStyle,
      ]}
    >
      {children(
        { ...controlProps, style: [styles.control, { paddingLeft: left, paddingRight: right }] },
        { isActive, setIsActive },
      )}
      <View style={styles.overlay} aria-hidden>
        {icon && <Picture name={icon} style={styles.icon} />}
        <Animated.Text
          numberOfLines={1}
          style={[
            styles.label,
            // Once it has made way, it passes above the accessory.
            { left, right: isFloating ? 10 : right },
            isActive && styles.activeLabel,
            isInvalid && styles.invalidLabel,
            floating,
          ]}
        >
          {isFloating ? label : placeholder}
        </Animated.Text>
      </View>
      {accessory && <View style={styles.accessory}>{accessory}</View>}
    </View>
  );

  return (
    <View ref={sight} style={[styles.field, style]}>
      {prefix ? (
        <View style={styles.row}>
          {prefix}
          <View style={besidePrefix}>{box}</View>
        </View>
      ) : (
        box
      )}
      <FieldMessage
        id={messageId}
        message={message}
        style={[Boolean(notice) && styles.notice, messageStyle]}
      />
    </View>
  );
}

/** Moves the label between the middle of the box and its top edge, where it leaves room for the text. */
function useFloating(isFloating: boolean) {
  const progress = useAnimatedNumber(isFloating ? 1 : 0, 200);
  return useAnimatedStyle(() => ({
    fontSize: 14 - 4 * progress.get(),
    transform: [{ translateY: -15.5 * textScale * progress.get() }],
  }));
}

export const FIELD_HEIGHT = 56 * textScale;
const BOX_INSET = 12;

const styles = StyleSheet.create({
  field: { marginVertical: 8 },
  row: { flexDirection: 'row' },
  box: {
    height: FIELD_HEIGHT,
    borderWidth: 2,
    borderColor: Colors.border3,
    borderRadius: 10,
    backgroundColor: Colors.white,
  },
  grey: { borderWidth: 0, backgroundColor: Colors.bg9 },
  invalidBox: { borderColor: Colors.red },
  disabled: { opacity: 0.6, backgroundColor: Colors.bg9 },
  control: { ...StyleSheet.absoluteFill, justifyContent: 'center', paddingTop: 12 * textScale },
  overlay: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'center',
    paddingLeft: BOX_INSET,
    pointerEvents: 'none',
  },
  accessory: { ...StyleSheet.absoluteFill, left: 'auto', right: 10, ...inRow, pointerEvents: 'box-none' },
  icon: { width: 20, height: 20 },
  label: { position: 'absolute', fontFamily: 'Poppins-Medium', color: Colors.text9 },
  activeLabel: { color: Colors.colorPrimary },
  invalidLabel: { color: Colors.error },
  notice: { color: 'green' },
});
