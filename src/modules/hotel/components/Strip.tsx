import { Fragment, type ReactNode } from 'react';
import { ScrollView, StyleSheet, Text } from 'react-native';

import { Colors } from '../../../components/Colors';
import type { Question } from '../../../store/useRequest';

interface StripProps<Row> {
  /** the question that brings the rows */
  request: Pick<Question, 'reply' | 'error'>;
  rows?: readonly Row[];
  emptyText: string;
  /** draws a card */
  children: (row: Row) => ReactNode;
}

/** Cards side by side, over the whole width of the page; or why there are none. */
export function Strip<Row>({ request, rows = [], emptyText, children }: StripProps<Row>) {
  if (rows.length === 0) {
    const { reply, error } = request;
    return <Text style={styles.text}>{error?.message ?? (reply ? emptyText : 'Refreshing')}</Text>;
  }
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.cards}
    >
      {rows.map((row, index) => (
        <Fragment key={index}>{children(row)}</Fragment>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0, marginHorizontal: -20 },
  cards: { gap: 14, paddingHorizontal: 20 },
  text: {
    paddingVertical: 16,
    fontFamily: 'Poppins',
    fontSize: 13,
    textAlign: 'center',
    color: Colors.text9,
  },
});
