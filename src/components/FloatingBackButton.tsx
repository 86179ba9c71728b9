import { StyleSheet } from 'react-native';

import { NavigationService } from '../navigation/NavigationService';
import { BackButton } from './BackButton';
import { Colors } from './Colors';
import { shadow } from './shadow';

/** Lies over a page that has no header. */
export function FloatingBackButton({ onPress = NavigationService.goBack }: { onPress?: () => void }) {
  return <BackButton style={styles.button} onPress={onPress} />;
}

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    zIndex: 1,
    top: 16,
    left: 16,
    marginLeft: 0,
    borderRadius: 12,
    backgroundColor: Colors.white,
    ...shadow('0 2px 12px rgba(17, 19, 22, 0.08)'),
  },
});
