import { StyleSheet } from 'react-native';

import { Button } from './Button';
import { Colors } from './Colors';

/** The quiet way out, under a form's own button. */
export function CancelButton({ label = 'Cancel', onPress }: { label?: string; onPress: () => void }) {
  return <Button label={label} style={styles.box} labelStyle={styles.label} onPress={onPress} />;
}

const styles = StyleSheet.create({
  box: { height: 48, marginTop: 4, backgroundColor: Colors.transparent },
  label: { fontSize: 14, color: Colors.text9 },
});
