import { StyleSheet, Text, View } from 'react-native';

import { Colors } from '../../components/Colors';
import { Medium, Regular } from '../../components/letters';

interface ClientRowProps {
  name: string;
  /** at the right end of the name's line, such as the birth date */
  aside?: string;
  /** under the name */
  detail?: string;
  /** under that */
  mark?: string;
}

/** What a list tells of a client who was found. */
export function ClientRow({ name, aside, detail, mark }: ClientRowProps) {
  return (
    <>
      <View style={styles.line}>
        <Text style={styles.name}>{name}</Text>
        {aside && <Text style={[styles.detail, styles.aside]}>{aside}</Text>}
      </View>
      {detail && <Text style={styles.detail}>{detail}</Text>}
      {mark && <Text style={styles.detail}>{mark}</Text>}
    </>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between', gap: 12 },
  // In the browser, a long word breaks only where it may become narrower than itself.
  name: { flexShrink: 1, minWidth: 0, ...Medium.text, lineHeight: 21, color: Colors.text12 },
  aside: { flexShrink: 0 },
  detail: { ...Regular.note, lineHeight: 18, color: Colors.text9 },
});
