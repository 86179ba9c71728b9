import { StyleSheet, Text } from 'react-native';

import { Pressable } from '../platform/Pressable';
import { Colors } from './Colors';
import { Medium } from './letters';

/** Leads to a side road. */
export function TextLink({ onPress, children }: { onPress: () => void; children: string }) {
  return (
    <Pressable role="link" style={styles.link} onPress={onPress}>
      <Text style={styles.text}>{children}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  link: { minHeight: 44, justifyContent: 'center', alignSelf: 'center', borderRadius: 8 },
  text: { ...Medium.text, color: Colors.colorPrimary },
});
