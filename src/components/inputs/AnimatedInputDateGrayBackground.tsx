/*
 * Gives the shared date field its grey look and, at its right end, a clear button, a chevron or
 * both. The width of what is shown goes along with it, so that the date's text stops before it.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';

import { Pressable } from '../../platform/Pressable';
import { centred } from '../boxes';
import { Colors } from '../Colors';
import { Picture } from '../Picture';
import { FloatingDate, type DateFieldProps } from './FloatingDate';

interface AnimatedInputDateGrayBackgroundProps extends DateFieldProps {
  inputStyle?: StyleProp<TextStyle>;
  /** shows the clear button; screens pass the date itself */
  hasClear?: unknown;
  /**
   * Called by the clear button alone; the date changes only if the screen changes it.
   */
  onClear?: () => void;
  hasSeeMore?: boolean;
}

/** A date field for filters and search forms. */
export function AnimatedInputDateGrayBackground({
  hasClear,
  onClear,
  hasSeeMore,
  ...props
}: AnimatedInputDateGrayBackgroundProps) {
  // The chevron lets touches through to the date control beneath, while the clear button takes its
  // own.
  const accessory = (
    <>
      {Boolean(hasClear) && (
        <Pressable role="button" aria-label="Clear" style={styles.clear} onPress={onClear}>
          <Picture name="ic_clear" style={styles.clearPicture} />
        </Pressable>
      )}
      {hasSeeMore && (
        <MaterialIcons name="expand-more" size={20} color={Colors.text11} style={styles.chevron} />
      )}
    </>
  );
  // Must agree with the sizes in use: 44 for the button and 20 for the chevron, 64 with both. With
  // neither it is 0, which also replaces the field's default of 44.
  const accessoryWidth = (hasClear ? 44 : 0) + (hasSeeMore ? 20 : 0);
  return <FloatingDate {...props} isGrey accessory={accessory} accessoryWidth={accessoryWidth} />;
}

const styles = StyleSheet.create({
  clear: { width: 44, height: 44, ...centred, borderRadius: 10 },
  clearPicture: { width: 30, height: 30 },
  chevron: { pointerEvents: 'none' },
});
