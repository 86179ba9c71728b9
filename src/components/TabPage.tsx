import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** One of several pages that lie in the same place. Those that aren't shown stay as they were left. */
export function TabPage({ isShown, children }: { isShown: boolean; children: ReactNode }) {
  return <View style={isShown ? styles.shown : styles.hidden}>{children}</View>;
}

const styles = StyleSheet.create({ shown: { flex: 1 }, hidden: { display: 'none' } });
