import { Fragment, type ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';

import { CardStrip } from '../../../components/CardStrip';
import { Colors } from '../../../components/Colors';
import { Regular } from '../../../components/letters';
import type { Question } from '../../../store/useRequest';

interface StripProps<Row> {
  /** the question that brings the rows */
  request: Pick<Question, 'reply' | 'error'>;
  rows?: readonly Row[];
  emptyText: string;
  /** draws a card */
  children: (row: Row) => ReactNode;
}

/** The cards that a question brings; or why there are none. */
export function Strip<Row>({ request, rows = [], emptyText, children }: StripProps<Row>) {
  if (rows.length === 0) {
    const { reply, error } = request;
    return <Text style={styles.text}>{error?.message ?? (reply ? emptyText : 'Refreshing')}</Text>;
  }
  return (
    <CardStrip>
      {rows.map((row, index) => (
        <Fragment key={index}>{children(row)}</Fragment>
      ))}
    </CardStrip>
  );
}

const styles = StyleSheet.create({
  text: { paddingVertical: 16, ...Regular.text, textAlign: 'center', color: Colors.text9 },
});
