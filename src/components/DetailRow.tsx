import { StyleSheet, Text, View } from 'react-native';

import { Colors } from './Colors';

/** One line of a record: what it is on the left, its value on the right. */
export function DetailRow({ label, value }: { label: string; value?: string }) {
  return (
    <View style={styles.row}>
      <Text style={styles.label}>{label}</Text>
      <Text style={styles.value}>{value}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { width: '100%', flexDirection: 'row', justifyContent: 'space-between', gap: 16, paddingVertical: 4 },
  label: { flexShrink: 0, fontFamily: 'Poppins', fontSize: 13, lineHeight: 19, color: Colors.text13 },
  value: {
    flexShrink: 1,
    // In the browser, a long number breaks only where it may become narrower than itself.
    minWidth: 0,
    fontFamily: 'Poppins-Medium',
    fontSize: 13,
    lineHeight: 19,
    textAlign: 'right',
    color: Colors.text12,
  },
});
