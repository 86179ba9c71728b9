import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Bold, Colors } from './Colors';
import { Heading } from './Heading';

interface PageHeadingProps {
  title?: string;
  /** stands at its right: a partner's mark, or a button */
  children?: ReactNode;
}

/** Heads what stands on a screen's panel. All lie at the same height, so that nothing jumps from page to page. */
export function PageHeading({ title, children }: PageHeadingProps) {
  return (
    <View style={styles.row}>
      {title ? <Heading style={styles.title}>{title}</Heading> : <View style={styles.title} />}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 16 },
  title: { flex: 1, paddingVertical: 8, ...Bold.page, lineHeight: 28, color: Colors.text12 },
});
