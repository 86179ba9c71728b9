import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { Pressable, StyleSheet } from 'react-native';

import { NavigationService } from '../navigation/NavigationService';
import { Colors } from './Colors';

/** Lies over a page that has no header. */
export function FloatingBackButton() {
  return (
    <Pressable role="button" aria-label="Go back" style={styles.button} onPress={NavigationService.goBack}>
      <MaterialIcons name="keyboard-backspace" size={28} color={Colors.black} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    zIndex: 1,
    top: 16,
    left: 16,
    width: 44,
    height: 42,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: 'rgba(255, 255, 255, 0.5)',
  },
});
