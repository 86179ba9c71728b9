import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { StyleSheet, Text, View } from 'react-native';

import { Pressable } from '../platform/Pressable';
import { textScale } from '../platform/textScale';
import { centred, inRow } from './boxes';
import { Colors } from './Colors';
import { Medium, Regular } from './letters';
import { LiveText } from './LiveText';

interface CounterRowProps {
  label: string;
  /** who counts here */
  hint?: string;
  count: number;
  /** Missing where the count can't fall, or rise, any further. */
  onLess?: () => void;
  onMore?: () => void;
}

/** Counts people, rooms and the like between "-" and "+". */
export function CounterRow({ label, hint, count, onLess, onMore }: CounterRowProps) {
  return (
    <View style={styles.row}>
      <View style={styles.words}>
        <Text style={styles.label}>{label}</Text>
        {hint && <Text style={styles.hint}>{hint}</Text>}
      </View>
      <View style={styles.counter}>
        <StepButton icon="remove" label={`Less ${label}`} onPress={onLess} />
        <LiveText aria-label={`${label}: ${count}`} aria-live="polite" style={styles.count}>
          {count}
        </LiveText>
        <StepButton icon="add" label={`More ${label}`} onPress={onMore} />
      </View>
    </View>
  );
}

interface StepButtonProps {
  icon: 'add' | 'remove';
  label: string;
  onPress?: () => void;
}

function StepButton({ icon, label, onPress }: StepButtonProps) {
  return (
    <Pressable
      role="button"
      aria-label={label}
      disabled={!onPress}
      dim={0.8}
      style={[styles.button, !onPress && styles.spent]}
      onPress={onPress}
    >
      <MaterialIcons name={icon} size={20} color={Colors.colorPrimary} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  // In a narrow window the buttons stand below the words.
  row: {
    minHeight: 60,
    ...inRow,
    flexWrap: 'wrap',
    alignContent: 'center',
  },
  words: { flexGrow: 1, flexBasis: 80 * textScale, paddingRight: 12 },
  counter: inRow,
  label: { ...Medium.text, color: Colors.text12 },
  hint: { ...Regular.note, color: Colors.text9 },
  count: { minWidth: 36, ...Medium.title, textAlign: 'center', color: Colors.text12 },
  button: { width: 44, height: 44, ...centred, borderRadius: 12, backgroundColor: Colors.colorPrimary2 },
  spent: { opacity: 0.4 },
});
