import { StyleSheet, Text } from 'react-native';

import { Colors } from '../../../../components/Colors';
import { Regular } from '../../../../components/letters';

/** How many records a report has. All of them are listed. */
export function CountLine({ count }: { count: number }) {
  return <Text style={styles.line}>{`Showing 1-${count} results`}</Text>;
}

const styles = StyleSheet.create({
  line: { marginTop: 12, ...Regular.note, color: Colors.text13 },
});
