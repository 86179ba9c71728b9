import dayjs from 'dayjs';
import { Image, StyleSheet, Text } from 'react-native';

import { Pressable } from '../../platform/Pressable';
import { Colors } from '../Colors';
import { ImgResource } from '../ImgResource';
import { Regular } from '../letters';

/** A message, as a conversation shows it. */
export interface Message {
  id: string;
  text: string;
  /** the line under the text */
  date: string;
  isOwn: boolean;
  isSeen?: boolean;
  /** Its author has taken it back. */
  isRemoved?: boolean;
}

/** stands in the place of a message that its author has taken back */
export const removedText = 'Message removed.';

/** A moment, given in milliseconds, as most conversations tell it. */
export const dateLine = (time?: number) => dayjs(time).format('MMM DD, YYYY hh:mm A');

interface ChatItemsProps {
  message: Message;
  /** who writes to the member */
  partner?: string;
  /** It has not arrived yet. */
  isUnderway?: boolean;
  onHold?: (message: Message) => void;
}

/** One message in its bubble: the member's own at the right, the other one's at the left. */
export function ChatItems({ message, partner = 'Answer', isUnderway, onHold }: ChatItemsProps) {
  const { text, date, isOwn, isSeen, isRemoved } = message;
  const isHeld = onHold && !isRemoved;
  return (
    <Pressable
      disabled={!isHeld}
      accessibilityHint={isHeld ? 'Hold for more' : undefined}
      style={[styles.message, isOwn && styles.own, isUnderway && styles.underway]}
      onLongPress={() => onHold?.(message)}
      // Only a key, or a screen reader, presses without a place.
      onPress={(event) => !event.nativeEvent?.pageX && onHold?.(message)}
    >
      <Text style={styles.author}>{`${isOwn ? 'You' : partner}: `}</Text>
      <Text style={[styles.text, isOwn && !isRemoved ? styles.ownText : null, isRemoved && styles.removed]}>
        {isRemoved ? removedText : text}
      </Text>
      <Text style={styles.date}>
        {isSeen && <Image source={ImgResource.get('seen')} style={styles.seen} />}
        {date}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  message: { alignSelf: 'flex-start', maxWidth: '80%', marginBottom: 10 },
  own: { alignSelf: 'flex-end', alignItems: 'flex-end' },
  underway: { opacity: 0.5 },
  // The sides tell it to whoever sees them.
  author: { position: 'absolute', width: 1, height: 1, overflow: 'hidden', color: Colors.transparent },
  text: {
    // A long address breaks, too.
    maxWidth: '100%',
    paddingVertical: 10,
    paddingHorizontal: 16,
    borderWidth: 2,
    borderColor: Colors.bg4,
    borderRadius: 16,
    overflow: 'hidden',
    ...Regular.text,
    lineHeight: 20,
    color: Colors.text11,
    backgroundColor: Colors.bg4,
  },
  ownText: { borderColor: Colors.colorPrimary, color: Colors.white, backgroundColor: Colors.colorPrimary },
  removed: { borderStyle: 'dashed', borderColor: Colors.bg2, fontFamily: 'Poppins-Italic' },
  date: { marginTop: 2, marginHorizontal: 4, fontFamily: 'Poppins', fontSize: 11, color: Colors.text13 },
  seen: { width: 10, height: 10 },
});
