import { Children, type ReactNode } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

/** Cards side by side, which scroll from one edge of a `SheetScreen` to the other. Only those near are drawn. */
export function CardStrip({ children }: { children: ReactNode }) {
  return (
    <FlatList
      horizontal
      showsHorizontalScrollIndicator={false}
      data={Children.toArray(children)}
      keyExtractor={(_, index) => String(index)}
      renderItem={({ item }) => <>{item}</>}
      initialNumToRender={3}
      windowSize={5}
      ItemSeparatorComponent={Gap}
      style={styles.strip}
      contentContainerStyle={styles.cards}
    />
  );
}

const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  strip: { flexGrow: 0, marginVertical: 8, marginHorizontal: -20 },
  cards: { paddingHorizontal: 20 },
  gap: { width: 14 },
});
