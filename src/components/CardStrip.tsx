import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

/** Cards side by side, which scroll from one edge of a `SheetScreen` to the other. */
export function CardStrip({ children }: { children: ReactNode }) {
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.cards}
    >
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0, marginHorizontal: -20 },
  cards: { gap: 14, paddingHorizontal: 20 },
});
