import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { textScale } from '../platform/textScale';
import { inRow } from './boxes';
import { Colors } from './Colors';
import { DetailRow } from './DetailRow';
import { Bold, Size } from './letters';

export interface RecordLinesProps {
  title: string;
  /** The title is a long number: it stays whole, and the badge makes way. */
  isNumber?: boolean;
  /** at the title's right */
  badge?: ReactNode;
  rows: readonly (readonly [label: string, value?: string])[];
}

/** What a card says of one record. */
export function RecordLines({ title, isNumber, badge, rows }: RecordLinesProps) {
  return (
    <View>
      <View style={styles.top}>
        <View style={[styles.line, isNumber && styles.ownWidth]}>
          <View style={styles.dot} />
          <Text style={[styles.title, isNumber && styles.number]}>{title}</Text>
        </View>
        {badge}
      </View>
      {rows.map(([label, value]) => (
        <DetailRow key={label} label={label} value={value} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  top: {
    ...inRow,
    flexWrap: 'wrap',
    columnGap: 8,
    paddingBottom: 10,
    marginBottom: 6,
    borderBottomWidth: 1,
    borderColor: Colors.border2,
  },
  // Where a title has less room, the badge stands below.
  line: { flex: 1, minWidth: 132 * textScale, ...inRow, gap: 8 },
  ownWidth: { flexBasis: 'auto' },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: Colors.colorPrimary },
  // In the browser, a long number breaks only where it may become narrower than itself.
  title: { flex: 1, minWidth: 0, ...Bold.title, color: Colors.text12 },
  number: { flexBasis: 'auto', fontSize: Size.note },
});
