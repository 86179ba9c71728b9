import { useEffect } from 'react';
import {
  ActivityIndicator,
  StyleSheet,
  Text,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { leadingOn } from '../platform/enterKey';
import { Pressable } from '../platform/Pressable';
import { renewTap } from '../platform/strayTap';
import { textScale } from '../platform/textScale';
import { inRow } from './boxes';
import { Colors } from './Colors';
import type { PictureKey } from './ImgResource';
import { Medium } from './letters';
import { Picture } from './Picture';

export interface ButtonProps {
  label?: string;
  /** the key of a picture before the label */
  logo?: PictureKey;
  /** the key of a small picture after it */
  icon?: PictureKey;
  onPress?: () => void;
  disabled?: boolean;
  /** A page has one solid button, which leads on. Others beside it are pale. */
  isPale?: boolean;
  /** A spinner takes the label's place, and taps do nothing. */
  isLoad?: boolean;
  /** the spinner's colour */
  color?: string;
  style?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
}

export function Button({
  label,
  logo,
  icon,
  onPress,
  disabled,
  isPale,
  isLoad,
  color = isPale ? Colors.colorPrimary : 'black',
  style,
  labelStyle,
}: ButtonProps) {
  useEffect(() => (isLoad ? renewTap : undefined), [isLoad]);
  const text = label || (logo ? '' : 'PROCEED');
  const name = text || logo;
  const textStyle = StyleSheet.flatten([styles.label, isPale && styles.paleLabel, labelStyle]);
  const pictureColor = disabled ? Colors.text9 : textStyle.color;
  const box = StyleSheet.flatten<ViewStyle>([styles.box, isPale && styles.pale, style]);
  return (
    <Pressable
      {...leadingOn(isPale)}
      role="button"
      aria-label={name}
      aria-busy={isLoad}
      disabled={disabled}
      onPress={() => onPress?.()}
      dim={0.8}
      style={[
        box,
        // In large letters, a label may take more lines than fit.
        textScale > 1 && { height: 'auto', minHeight: box.height },
        disabled && box.backgroundColor !== Colors.transparent && styles.disabled,
      ]}
    >
      {isLoad ? (
        <ActivityIndicator size="small" color={color} aria-label="Loading" />
      ) : (
        <>
          {logo && <Picture name={logo} tintColor={pictureColor} style={styles.logo} />}
          {text !== '' && <Text style={[textStyle, disabled && styles.disabledLabel]}>{text}</Text>}
          {icon && <Picture name={icon} tintColor={pictureColor} style={styles.icon} />}
        </>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  logo: { width: 24, height: 24 },
  icon: { width: 14, height: 14 },
  box: {
    height: 56,
    borderRadius: 12,
    ...inRow,
    justifyContent: 'center',
    gap: 10,
    backgroundColor: Colors.yellow1,
  },
  pale: { backgroundColor: Colors.colorPrimary2 },
  disabled: { backgroundColor: Colors.border4 },
  disabledLabel: { color: Colors.text9 },
  label: {
    flexShrink: 1,
    ...Medium.title,
    textAlign: 'center',
    color: Colors.white,
  },
  paleLabel: { color: Colors.colorPrimary },
});
