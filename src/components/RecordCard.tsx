import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Colors } from './Colors';
import { DetailRow } from './DetailRow';

interface RecordCardProps {
  title: string;
  /** at the title's right */
  badge?: ReactNode;
  rows: readonly (readonly [label: string, value?: string])[];
  /** under the rows */
  children?: ReactNode;
}

/** One record of a list that is there to be read. */
export function RecordCard({ title, badge, rows, children }: RecordCardProps) {
  return (
    <View style={styles.card}>
      <View style={styles.top}>
        <View style={styles.dot} />
        <Text style={styles.title}>{title}</Text>
        {badge}
      </View>
      {rows.map(([label, value]) => (
        <DetailRow key={label} label={label} value={value} />
      ))}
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
  top: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingBottom: 10,
    marginBottom: 6,
    borderBottomWidth: 1,
    borderColor: Colors.border2,
  },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: Colors.colorPrimary },
  // In the browser, a long number breaks only where it may become narrower than itself.
  title: { flex: 1, minWidth: 0, fontFamily: 'Poppins-Bold', fontSize: 15, color: Colors.text12 },
});
