import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { Colors } from '../src/components/Colors';
import { Regular } from '../src/components/letters';

export function SpecimenPage({ children }: { children: ReactNode }) {
  return <ScrollView contentContainerStyle={styles.page}>{children}</ScrollView>;
}

/** One piece of the kit in one state. */
export function Specimen({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View>
      <Text style={styles.title}>{title}</Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: 20, padding: 20, backgroundColor: Colors.white },
  title: { marginBottom: 8, ...Regular.note, color: Colors.text13 },
});
