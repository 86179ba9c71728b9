import dayjs from 'dayjs';
import relativeTime from 'dayjs/plugin/relativeTime';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';

import { Colors } from '../../../components/Colors';
import { ImgResource } from '../../../components/ImgResource';
import { isUnread, partnerIn, type ChatThread } from '../chats';
import { navigate } from '../routes';

dayjs.extend(relativeTime);

interface ThreadRowProps {
  thread: ChatThread;
  /** the member's own code */
  own: string;
  onHold: () => void;
}

/** A conversation with its last message. */
export function ThreadRow({ thread, own, onHold }: ThreadRowProps) {
  const isNew = isUnread(thread, own);
  const by = thread.last_message_by === own ? 'You: ' : '';
  return (
    <Pressable
      role="button"
      accessibilityHint="Hold for more"
      android_ripple={{ color: Colors.bg13 }}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
      onPress={() => navigate('Chats', { active: thread })}
      onLongPress={onHold}
    >
      <Image source={ImgResource.get('slvno')} style={styles.picture} resizeMode="contain" />
      <View style={styles.lines}>
        <View style={styles.line}>
          <Text style={styles.name} numberOfLines={1}>
            {partnerIn(thread, own).name}
          </Text>
          <Text style={styles.time}>{dayjs(thread.last_chat_date).fromNow()}</Text>
        </View>
        <View style={styles.line}>
          <Text style={[styles.message, isNew && styles.newMessage]} numberOfLines={1}>
            {by + thread.last_message}
          </Text>
          {isNew && <Text style={styles.count}>{thread.count}</Text>}
        </View>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: Colors.border2,
  },
  pressed: { backgroundColor: Colors.colorPrimary2 },
  picture: { width: 45, height: 45 },
  lines: { flex: 1, gap: 2 },
  line: { minHeight: 23, flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flex: 1, fontFamily: 'Poppins-Bold', fontSize: 14, color: Colors.text12 },
  time: { fontFamily: 'Poppins', fontSize: 11, color: Colors.text13 },
  message: { flex: 1, fontFamily: 'Poppins', fontSize: 13, color: Colors.text13 },
  newMessage: { fontFamily: 'Poppins-Bold', color: Colors.colorPrimary },
  count: {
    minWidth: 23,
    paddingHorizontal: 4,
    borderRadius: 12,
    overflow: 'hidden',
    fontFamily: 'Poppins-Medium',
    fontSize: 12,
    lineHeight: 23,
    textAlign: 'center',
    color: Colors.colorPrimary,
    backgroundColor: Colors.blue3,
  },
});
