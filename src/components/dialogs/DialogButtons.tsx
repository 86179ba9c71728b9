import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** The answers to a dialog, side by side where they fit. */
export function DialogButtons({ children }: { children: ReactNode }) {
  return <View style={styles.buttons}>{children}</View>;
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 10 },
});
