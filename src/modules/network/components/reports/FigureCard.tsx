import { StyleSheet, Text, View } from 'react-native';

import { Card } from '../../../../components/Card';
import { Colors } from '../../../../components/Colors';
import { Bold, Regular } from '../../../../components/letters';

interface FigureCardProps {
  title: string;
  /** what the values of a row are, where there are several */
  columns?: readonly string[];
  rows: readonly (readonly [label: string, ...values: (string | undefined)[]])[];
  /** the labels of rows that sum up others */
  totals?: readonly string[];
}

/** Figures under a title, in one column or several. */
export function FigureCard({ title, columns, rows, totals }: FigureCardProps) {
  // On the smallest phones, "Accumulated" just fits.
  const width = { width: columns ? '38%' : '50%' } as const;
  return (
    <Card style={styles.card}>
      <Text style={styles.title}>{title}</Text>
      {columns && (
        <View style={styles.row}>
          <View style={styles.label} />
          {columns.map((column) => (
            <Text key={column} style={[styles.column, width]}>
              {column}
            </Text>
          ))}
        </View>
      )}
      {rows.map(([label, ...values]) => (
        <View key={label} style={[styles.row, totals?.includes(label) && styles.total]}>
          <Text style={styles.label}>{label}</Text>
          {values.map((value, index) => (
            <Text key={index} style={[styles.value, width]}>
              {value}
            </Text>
          ))}
        </View>
      ))}
    </Card>
  );
}

const text = { ...Regular.text, lineHeight: 20 } as const;

const styles = StyleSheet.create({
  card: { marginBottom: 12 },
  title: { marginBottom: 8, ...Bold.title, textAlign: 'center', color: Colors.text12 },
  row: { flexDirection: 'row', marginHorizontal: -8, paddingVertical: 4, paddingHorizontal: 8 },
  total: { borderRadius: 8, backgroundColor: Colors.bg9 },
  label: { ...text, flex: 1, color: Colors.text13 },
  column: { ...text, textAlign: 'right', color: Colors.text13 },
  value: { ...text, fontFamily: 'Poppins-Medium', textAlign: 'right', color: Colors.text12 },
});
