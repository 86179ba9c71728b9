import { createContext, useContext } from 'react';
import { StyleSheet, Text } from 'react-native';

import { useIsSending } from '../forms/sending';
import { Pressable } from '../platform/Pressable';
import { Colors } from './Colors';

/** The quiet way out, under a form's own button. What is being sent can't be called off. */
export function CancelButton({ label = 'Cancel', onPress }: { label?: string; onPress: () => void }) {
  const isSending = useIsSending();
  const isInFoot = useContext(FootContext);
  return (
    <Pressable
      role="button"
      aria-label={label}
      disabled={isSending}
      style={({ pressed }) => [styles.box, isInFoot && styles.inFoot, (isSending || pressed) && styles.faint]}
      onPress={onPress}
    >
      <Text style={styles.label}>{label}</Text>
    </Pressable>
  );
}

const HEIGHT = 48;

/** What every page keeps free under the button at its foot, for this one: so that button never moves. */
export const FOOT_ROOM = HEIGHT + 8;

/** Set in a foot, which has that room already. */
export const FootContext = createContext(false);

const styles = StyleSheet.create({
  box: { height: HEIGHT, alignItems: 'center', justifyContent: 'center' },
  inFoot: { marginBottom: -HEIGHT },
  faint: { opacity: 0.5 },
  label: { fontFamily: 'Poppins-Medium', fontSize: 14, color: Colors.text9 },
});
