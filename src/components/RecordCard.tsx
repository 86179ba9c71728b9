import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Card } from './Card';
import { RecordLines, type RecordLinesProps } from './RecordLines';

interface RecordCardProps extends RecordLinesProps {
  /** under the rows */
  children?: ReactNode;
}

/** One record of a list that is there to be read. */
export function RecordCard({ children, ...lines }: RecordCardProps) {
  return (
    <Card style={styles.card}>
      <RecordLines {...lines} />
      {children}
    </Card>
  );
}

const styles = StyleSheet.create({ card: { marginBottom: 12 } });
