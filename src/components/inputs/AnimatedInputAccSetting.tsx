/*
 * Adapts the shared text field to account settings in two ways that can be combined: a masked text
 * with an eye to hold, and a Philippine number with its flag and code before the box. The one
 * piece of state here is whether the eye is held; `Eye` sets it and the field reads it.
 */
import { useState } from 'react';
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';

import { Pressable } from '../../platform/Pressable';
import { centred, inRow } from '../boxes';
import { Colors } from '../Colors';
import { Medium } from '../letters';
import { Picture } from '../Picture';
import { FIELD_HEIGHT } from './FloatingField';
import { FloatingInput, type TextFieldProps } from './FloatingInput';

/**
 * `secureTextEntry` is left out because `hasPassword` decides it.
 */
interface AnimatedInputAccSettingProps extends Omit<TextFieldProps, 'secureTextEntry'> {
  /** The text is masked, but for as long as a finger rests on the eye. */
  hasPassword?: boolean;
  /** "mobile": a Philippine number, whose "+63" stands before the box and is not part of `value`. */
  hasLogo?: string;
  /** the width of the number's box */
  style2?: StyleProp<ViewStyle>;
  /**
   * Travels on to the field with the other props.
   */
  disabled?: boolean;
}

/**
 * With the number's prefix, `style` is not applied: `style2` shapes the box instead, and the
 * message is centred. Without it, `style` goes to the field as usual.
 */
export function AnimatedInputAccSetting({
  hasPassword,
  hasLogo,
  style,
  style2,
  ...props
}: AnimatedInputAccSettingProps) {
  const [isRevealed, setIsRevealed] = useState(false);
  // Any other value of `hasLogo` leaves the field without a prefix.
  const isMobile = hasLogo === 'mobile';
  return (
    <FloatingInput
      {...props}
      secureTextEntry={hasPassword}
      isRevealed={isRevealed}
      focusBackground={Colors.colorPrimary2}
      style={isMobile ? undefined : style}
      prefix={isMobile && <Prefix />}
      besidePrefix={[styles.number, style2]}
      messageStyle={isMobile && styles.centred}
      accessory={hasPassword && <Eye onHold={setIsRevealed} />}
    />
  );
}

function Prefix() {
  return (
    <View style={styles.prefix}>
      <Picture name="philippines" style={styles.flag} />
      <Text style={styles.code}>+63</Text>
    </View>
  );
}

/**
 * Reports true when the press starts and false when it ends, so the text is masked again as soon
 * as the finger lifts.
 */
function Eye({ onHold }: { onHold: (isHeld: boolean) => void }) {
  return (
    <Pressable
      role="button"
      aria-label="Hold to show"
      style={styles.eye}
      onPressIn={() => onHold(true)}
      onPressOut={() => onHold(false)}
    >
      <Picture name="eye" style={styles.eyePicture} />
    </Pressable>
  );
}

/**
 * The prefix and the number share the row 25 to 75, but the prefix never goes below 84. In a row
 * 300 wide, 25% would be 75, so the prefix takes 84 and the number, which may shrink, gives way
 * from 225 to 216.
 */
const styles = StyleSheet.create({
  prefix: {
    width: '25%',
    minWidth: 84,
    height: FIELD_HEIGHT,
    ...inRow,
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: Colors.bg9,
  },
  flag: { width: 25, height: 17, marginRight: 10 },
  code: { ...Medium.text, color: Colors.black },
  number: { flexShrink: 1, width: '75%', paddingLeft: 10 },
  centred: { textAlign: 'center' },
  eye: { width: 44, height: 44, marginRight: -10, ...centred, borderRadius: 10 },
  eyePicture: { width: 24, height: 24 },
});
