import { StyleSheet, Text } from 'react-native';

import { Colors } from './Colors';
import { Medium } from './letters';

/** Names the service above what is told of a transaction. */
export function Badge({ text }: { text: string }) {
  return <Text style={styles.badge}>{text}</Text>;
}

const styles = StyleSheet.create({
  badge: {
    flexShrink: 0,
    alignSelf: 'center',
    marginVertical: 4,
    paddingVertical: 3,
    paddingHorizontal: 12,
    borderRadius: 6,
    overflow: 'hidden',
    ...Medium.note,
    textTransform: 'uppercase',
    color: Colors.white,
    backgroundColor: Colors.colorPrimary,
  },
});
