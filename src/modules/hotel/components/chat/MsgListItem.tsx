import dayjs from 'dayjs';
import relativeTime from 'dayjs/plugin/relativeTime';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';

import { Colors } from '../../../../components/Colors';
import { ImgResource } from '../../../../components/ImgResource';
import type { HotelConversation } from '../../conversations';

dayjs.extend(relativeTime);

interface MsgListItemProps {
  item: HotelConversation;
  onSelected: () => void;
}

export function MsgListItem({ item, onSelected }: MsgListItemProps) {
  const { flag, receiver, property_name, chat, time, count } = item;
  const title = flag ? property_name : receiver;
  return (
    <Pressable
      role="button"
      aria-label={title}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
      onPress={onSelected}
    >
      <Image source={ImgResource.get('slvnoblue')} style={styles.logo} resizeMode="contain" />
      <View style={styles.words}>
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        <Text numberOfLines={1} style={styles.chat}>
          {flag ? `You: ${chat}` : chat}
        </Text>
      </View>
      <View style={styles.end}>
        <Text style={styles.age}>{dayjs(time).fromNow()}</Text>
        <Text style={styles.count}>{count}</Text>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 72,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 8,
    borderBottomWidth: 1,
    borderColor: Colors.border2,
  },
  pressed: { backgroundColor: Colors.colorPrimary2 },
  logo: { width: 40, height: 40 },
  words: { flex: 1 },
  title: { fontFamily: 'Poppins-Bold', fontSize: 14, color: Colors.text12 },
  chat: { fontFamily: 'Poppins-Medium', fontSize: 13, color: Colors.blue1 },
  end: { alignItems: 'flex-end', gap: 4 },
  age: { fontFamily: 'Poppins', fontSize: 11, color: Colors.text13 },
  count: {
    minWidth: 25,
    height: 25,
    borderRadius: 13,
    overflow: 'hidden',
    fontFamily: 'Poppins-Medium',
    fontSize: 12,
    lineHeight: 25,
    textAlign: 'center',
    color: Colors.blue1,
    backgroundColor: Colors.blue3,
  },
});
