/*
 * Draws a tick box with its label and an optional hint, the whole row being one button. It keeps
 * no state: `value` decides the picture and what is announced.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { StyleSheet, Text, View } from 'react-native';

import { Pressable } from '../../platform/Pressable';
import { inRow } from '../boxes';
import { Colors } from '../Colors';
import { Regular } from '../letters';

interface CheckboxProps {
  label: string;
  /** a line under the label */
  hint?: string;
  value: boolean;
  /**
   * Gets the opposite of the current `value`; the tick moves only once the parent passes the new
   * one back.
   */
  onChange: (value: boolean) => void;
}

export function Checkbox({ label, hint, value, onChange }: CheckboxProps) {
  return (
    <Pressable
      role="checkbox"
      aria-checked={value}
      aria-label={label}
      style={styles.row}
      onPress={() => onChange(!value)}
    >
      <MaterialIcons
        name={value ? 'check-box' : 'check-box-outline-blank'}
        size={24}
        color={Colors.colorPrimary}
      />
      <View style={styles.words}>
        <Text style={styles.label}>{label}</Text>
        {hint && <Text style={styles.hint}>{hint}</Text>}
      </View>
    </Pressable>
  );
}

/**
 * The row is at least 44 high and grows when the label or hint needs more lines.
 */
const styles = StyleSheet.create({
  row: { minHeight: 44, ...inRow, gap: 10, borderRadius: 8 },
  words: { flex: 1 },
  label: { ...Regular.text, color: Colors.text12 },
  hint: { ...Regular.note, color: Colors.text9 },
});
