import { StyleSheet, Text } from 'react-native';

import { Pressable } from '../platform/Pressable';
import { useIsSending } from '../store/sending';
import { Colors } from './Colors';

/** The quiet way out, under a form's own button. What is being sent can't be called off. */
export function CancelButton({ label = 'Cancel', onPress }: { label?: string; onPress: () => void }) {
  const isSending = useIsSending();
  return (
    <Pressable
      role="button"
      aria-label={label}
      disabled={isSending}
      style={({ pressed }) => [styles.box, (isSending || pressed) && styles.faint]}
      onPress={onPress}
    >
      <Text style={styles.label}>{label}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  box: { height: 48, marginTop: 4, alignItems: 'center', justifyContent: 'center' },
  faint: { opacity: 0.5 },
  label: { fontFamily: 'Poppins-Medium', fontSize: 14, color: Colors.text9 },
});
