import { createContext, useContext } from 'react';
import { StyleSheet, Text } from 'react-native';

import { useIsSending } from '../store/deeds';
import { Pressable } from '../platform/Pressable';
import { centred } from './boxes';
import { Colors } from './Colors';
import { Medium } from './letters';

/** The quiet way out, under a form's own button. What is being sent can't be called off. */
export function CancelButton({ label = 'Cancel', onPress }: { label?: string; onPress: () => void }) {
  const isSending = useIsSending();
  const isInFoot = useContext(FootContext);
  return (
    <Pressable
      role="button"
      aria-label={label}
      disabled={isSending}
      style={[styles.box, isInFoot && styles.inFoot, isSending && styles.faint]}
      onPress={onPress}
    >
      <Text style={styles.label}>{label}</Text>
    </Pressable>
  );
}

const HEIGHT = 48;

/** What every page keeps free under the last button at its foot. */
export const FOOT_ROOM = 20;

/** Set in a foot. There, this button has room enough in itself. */
export const FootContext = createContext(false);

/** Set to false where no page of a flow has a way out: none keeps room for it. */
export const WayOutContext = createContext(true);

/** By how much it lifts the button above it. */
export const CANCEL_ROOM = HEIGHT + 8 - FOOT_ROOM;

const styles = StyleSheet.create({
  box: { minHeight: HEIGHT, ...centred },
  inFoot: { marginBottom: CANCEL_ROOM - HEIGHT },
  faint: { opacity: 0.5 },
  label: { ...Medium.text, textAlign: 'center', color: Colors.text9 },
});
