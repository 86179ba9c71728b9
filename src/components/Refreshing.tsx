import { StyleSheet, Text } from 'react-native';

import { Colors } from './Colors';
import { Regular } from './letters';

/** Stands in a list's place for the moment in which it is filled anew. */
export function Refreshing() {
  return <Text style={styles.text}>Refreshing</Text>;
}

const styles = StyleSheet.create({
  text: { paddingVertical: 24, ...Regular.text, textAlign: 'center', color: Colors.text13 },
});
