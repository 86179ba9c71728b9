import type { ReactNode } from 'react';
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';

import { inRow } from './boxes';
import { Colors } from './Colors';
import { Heading } from './Heading';
import { Bold, Regular } from './letters';

interface SectionHeadingProps {
  title: string;
  /** It only says what is listed, until something is searched for. */
  isNote?: boolean;
  /** stands at the heading's right */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

export function SectionHeading({ title, isNote, children, style }: SectionHeadingProps) {
  return (
    <View style={[styles.heading, style]}>
      {isNote ? <Text style={styles.note}>{title}</Text> : <Heading style={styles.title}>{title}</Heading>}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  heading: {
    minHeight: 44,
    ...inRow,
    justifyContent: 'space-between',
    // Whatever stands around it keeps 8 free: so its text has 28 above, and 12 below.
    marginTop: 10,
    marginBottom: -6,
  },
  title: { flexShrink: 1, paddingVertical: 10, ...Bold.title, lineHeight: 24, color: Colors.text12 },
  note: { flexShrink: 1, ...Regular.note, color: Colors.text13 },
});
