import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Colors } from './Colors';
import { RecordLines, type RecordLinesProps } from './RecordLines';

interface RecordCardProps extends RecordLinesProps {
  /** under the rows */
  children?: ReactNode;
}

/** One record of a list that is there to be read. */
export function RecordCard({ children, ...lines }: RecordCardProps) {
  return (
    <View style={styles.card}>
      <RecordLines {...lines} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    marginBottom: 12,
    padding: 16,
    borderRadius: 14,
    backgroundColor: Colors.white,
    boxShadow: '0 2px 12px rgba(0, 0, 0, 0.08)',
  },
});
