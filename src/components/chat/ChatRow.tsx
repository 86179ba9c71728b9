import { StyleSheet, Text, View } from 'react-native';

import { Pressable } from '../../platform/Pressable';
import { inRow } from '../boxes';
import { Colors } from '../Colors';
import { Bold, Medium, Regular } from '../letters';
import { Picture } from '../Picture';
import { useAgo } from '../useAgo';

interface ChatRowProps {
  title?: string;
  /** the last message, and when it was sent, in milliseconds */
  text: string;
  time: number;
  isOwn: boolean;
  /** of what is new, which makes the row stand out */
  count?: number;
  onPress: () => void;
  onHold?: () => void;
}

/** A conversation in a list of them. */
export function ChatRow({ title, text, time, isOwn, count, onPress, onHold }: ChatRowProps) {
  const isNew = count !== undefined;
  const ago = useAgo(time);
  return (
    <Pressable
      role="button"
      accessibilityHint={onHold && 'Hold for more'}
      android_ripple={{ color: Colors.bg13 }}
      tint={Colors.colorPrimary2}
      style={styles.row}
      onPress={onPress}
      onLongPress={onHold}
    >
      <Picture name="slvno" style={styles.picture} />
      <View style={styles.lines}>
        <View style={styles.line}>
          <Text style={styles.name} numberOfLines={1}>
            {title}
          </Text>
          <Text style={styles.time}>{ago}</Text>
        </View>
        <View style={styles.line}>
          <Text style={[styles.message, isNew && styles.newMessage]} numberOfLines={1}>
            {isOwn ? `You: ${text}` : text}
          </Text>
          {isNew && <Text style={styles.count}>{count}</Text>}
        </View>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { ...inRow, gap: 12, paddingVertical: 12, borderBottomWidth: 1, borderBottomColor: Colors.border2 },
  picture: { width: 45, height: 45 },
  lines: { flex: 1, gap: 2 },
  line: { minHeight: 23, ...inRow, gap: 8 },
  name: { flex: 1, ...Bold.text, color: Colors.text12 },
  time: { ...Regular.note, color: Colors.text13 },
  message: { flex: 1, ...Regular.text, color: Colors.text13 },
  newMessage: { fontFamily: 'Poppins-Bold', color: Colors.colorPrimary },
  count: {
    minWidth: 23,
    paddingHorizontal: 4,
    borderRadius: 12,
    overflow: 'hidden',
    ...Medium.note,
    lineHeight: 23,
    textAlign: 'center',
    color: Colors.colorPrimary,
    backgroundColor: Colors.blue3,
  },
});
