import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { textScale } from '../platform/textScale';
import { inRow } from './boxes';
import { Colors } from './Colors';
import { Heading } from './Heading';
import { Bold } from './letters';

interface PageHeadingProps {
  title?: string;
  /** tells the page from others with this title */
  name?: string;
  /** stands at its right: a partner's mark, or a button */
  children?: ReactNode;
}

/** Heads what stands on a screen's panel. All lie at the same height, so that nothing jumps from page to page. */
export function PageHeading({ title, name, children }: PageHeadingProps) {
  return (
    <View style={styles.row}>
      {title ? (
        <Heading name={name} aria-label={name} style={styles.title}>
          {title}
        </Heading>
      ) : (
        <View style={styles.title} />
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 44, ...inRow, flexWrap: 'wrap', columnGap: 16 },
  title: {
    flex: 1,
    // In large letters, what is wider than a picture stands below.
    flexBasis: textScale > 1.3 ? '70%' : 0,
    paddingVertical: 8,
    ...Bold.page,
    lineHeight: 28,
    color: Colors.text12,
  },
});
