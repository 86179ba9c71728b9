import { ActivityIndicator, Pressable, StyleSheet, Text, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { Colors } from './Colors';

export interface ButtonProps {
  label?: string;
  onPress?: () => void;
  disabled?: boolean;
  /** A spinner takes the label's place, and taps do nothing. */
  isLoad?: boolean;
  /** the spinner's colour */
  color?: string;
  style?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
}

export function Button({ label, onPress, disabled, isLoad, color = 'black', style, labelStyle }: ButtonProps) {
  const text = label || 'PROCEED';
  if (isLoad) {
    return (
      <View style={[styles.box, style]} role="button" aria-label={text} aria-busy aria-disabled>
        <ActivityIndicator size="small" color={color} />
      </View>
    );
  }
  return (
    <View style={[styles.box, style]}>
      <Pressable
        role="button"
        disabled={disabled}
        onPress={() => onPress?.()}
        style={({ pressed }) => [styles.touchArea, pressed && styles.pressed]}
      >
        <Text style={[styles.label, labelStyle]}>{text}</Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { height: 56, borderRadius: 12, justifyContent: 'center', backgroundColor: Colors.yellow1 },
  touchArea: { flex: 1, alignItems: 'center', justifyContent: 'center', borderRadius: 12 },
  pressed: { opacity: 0.8 },
  label: { fontFamily: 'Poppins-Medium', fontSize: 16, color: Colors.white },
});
