import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { Pressable } from '../platform/Pressable';
import { isSecondTap } from '../platform/strayTap';
import { centred } from './boxes';
import { Colors } from './Colors';

interface BackButtonProps {
  size?: number;
  color?: string;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
}

export function BackButton({ size = 28, color = Colors.black, style, onPress }: BackButtonProps) {
  return (
    <Pressable
      role="button"
      aria-label="Go back"
      style={[styles.button, style]}
      // A double tap goes back once.
      onPress={() => !isSecondTap() && onPress()}
    >
      <MaterialIcons name="keyboard-backspace" size={size} color={color} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { width: 44, height: 44, marginLeft: 10, ...centred },
});
