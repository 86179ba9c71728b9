import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { inRow } from './boxes';
import { Colors } from './Colors';
import { Bold, Medium, Regular } from './letters';

interface DetailRowProps {
  label: string;
  value?: string;
  /** the one that matters most */
  isTotal?: boolean;
  /** in place of the value, such as a picture */
  children?: ReactNode;
}

/** One line of a record: what it is, and its value at the right. What doesn't fit beside the label stands under it. */
export function DetailRow({ label, value, isTotal, children }: DetailRowProps) {
  return (
    <View style={styles.row}>
      <Text style={styles.label}>{label}</Text>
      {children ?? <Text style={[styles.value, isTotal && styles.total]}>{value}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    width: '100%',
    ...inRow,
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: 16,
    paddingVertical: 4,
  },
  label: { ...Regular.text, lineHeight: 20, color: Colors.text9 },
  // In the browser, a long word breaks only where its line may not become wider.
  value: {
    flexGrow: 1,
    maxWidth: '100%',
    ...Medium.text,
    lineHeight: 20,
    textAlign: 'right',
    color: Colors.text12,
  },
  total: { ...Bold.total, lineHeight: 33 },
});
