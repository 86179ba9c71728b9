import { useEffect } from 'react';
import {
  ActivityIndicator,
  Image,
  StyleSheet,
  Text,
  type ColorValue,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { Pressable } from '../platform/Pressable';
import { renewTap } from '../platform/strayTap';
import { textScale } from '../platform/textScale';
import { Colors } from './Colors';
import { ImgResource } from './ImgResource';

export interface ButtonProps {
  label?: string;
  /** the key of a picture before the label */
  logo?: string;
  /** the key of a small picture after it */
  icon?: string;
  onPress?: () => void;
  disabled?: boolean;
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
  isLoad,
  color = 'black',
  style,
  labelStyle,
}: ButtonProps) {
  useEffect(() => (isLoad ? renewTap : undefined), [isLoad]);
  const text = label || (logo ? '' : 'PROCEED');
  const name = text || logo;
  const pictureColor = disabled ? Colors.text9 : (StyleSheet.flatten(labelStyle)?.color ?? Colors.white);
  const { height, backgroundColor } = StyleSheet.flatten([styles.box, style]);
  return (
    <Pressable
      role="button"
      aria-label={name}
      aria-busy={isLoad}
      disabled={disabled || isLoad}
      onPress={() => onPress?.()}
      style={({ pressed }) => [
        styles.box,
        style,
        // In large letters, a label may take more lines than fit.
        textScale > 1 && { height: 'auto', minHeight: height },
        disabled && backgroundColor !== Colors.transparent && styles.disabled,
        pressed && styles.pressed,
      ]}
    >
      {isLoad ? (
        <ActivityIndicator size="small" color={color} />
      ) : (
        <>
          {logo && <Picture name={logo} size={24} color={pictureColor} />}
          {text !== '' && (
            <Text style={[styles.label, labelStyle, disabled && styles.disabledLabel]}>{text}</Text>
          )}
          {icon && <Picture name={icon} size={14} color={pictureColor} />}
        </>
      )}
    </Pressable>
  );
}

function Picture({ name, size, color }: { name: string; size: number; color: ColorValue }) {
  return (
    <Image
      source={ImgResource.get(name)}
      tintColor={color}
      style={{ width: size, height: size }}
      resizeMode="contain"
    />
  );
}

const styles = StyleSheet.create({
  box: {
    height: 56,
    borderRadius: 12,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    backgroundColor: Colors.yellow1,
  },
  disabled: { backgroundColor: Colors.border4 },
  disabledLabel: { color: Colors.text9 },
  pressed: { opacity: 0.8 },
  label: {
    flexShrink: 1,
    fontFamily: 'Poppins-Medium',
    fontSize: 16,
    textAlign: 'center',
    color: Colors.white,
  },
});
