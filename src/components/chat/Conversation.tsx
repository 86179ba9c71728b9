import type { FlashListRef } from '@shopify/flash-list';
import { randomUUID } from 'expo-crypto';
import { useEffect, useRef, useState, type ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { showAlert } from '../../platform/alert';
import { isSecondTap } from '../../platform/strayTap';
import { KeyboardAvoidingView } from '../../platform/keyboard';
import { Pressable } from '../../platform/Pressable';
import { ImgResource } from '../ImgResource';
import { SheetList } from '../SheetList';
import { SheetScreen } from '../SheetScreen';
import { AnimatedInput } from './AnimatedInput';
import { ChatItems, dateLine, type Message } from './ChatItems';

interface ConversationProps {
  /** oldest first; none while they are on their way */
  messages?: readonly Message[];
  /**
   * Writes a message, whose id is in `messages` from then on. One that is sent once more has the same id. After a
   * failure, or `false` if the screen has told the
   * reason itself, the member has the text back.
   */
  onSend: (text: string, id: string) => Promise<boolean | void>;
  /** whether what the screen asks for beside the text is there */
  passes?: () => boolean;
  onHold?: (message: Message) => void;
  /** the other one, where a single screen shows several conversations */
  partner?: string;
  /** in place of messages */
  empty?: ReactNode;
  /** in place of the app's own header */
  top?: ReactNode;
  /** stands above the messages */
  children?: ReactNode;
}

type Post = Message & Pick<ConversationProps, 'partner'>;

/** The messages of two people, and the field for the next one. A message shows as soon as it is on its way. */
export function Conversation({
  messages,
  onSend,
  passes,
  onHold,
  partner,
  empty,
  top,
  children,
}: ConversationProps) {
  const [text, setText] = useState('');
  const [error, setError] = useState('');
  const [posted, setPosted] = useState<Post[]>([]);
  // It may have arrived all the same: sent once more, it is the same message.
  const unsent = useRef<Post>(undefined);
  const lastEnd = useRef<Promise<unknown>>(Promise.resolve());
  const list = useRef<FlashListRef<Message>>(null);
  // Whoever reads far above still sees what they have just sent.
  useEffect(() => {
    list.current?.scrollToEnd({ animated: false });
  }, [posted.length]);

  const arrived = new Set(messages?.map(({ id }) => id));
  const underway = posted.filter((message) => message.partner === partner && !arrived.has(message.id));
  // Made within the list below, it would be a new one at each letter.
  const shown = [...(messages ?? []), ...underway];

  async function send() {
    const typed = text.trim();
    const former = unsent.current;
    const isSame = former?.text === typed && former.partner === partner;
    const id = isSame ? former.id : randomUUID();
    const message = { id, text: typed, date: dateLine(Date.now()), isOwn: true, partner };
    const isReady = passes?.() ?? true;
    if (!message.text) setError('You cannot send empty message');
    if (!message.text || !isReady) return;
    unsent.current = undefined;
    setText('');
    setPosted((last) => [...last, message]);

    // One after the other: the first message may have to open the conversation that the next one joins.
    const end = lastEnd.current.then(() => onSend(message.text, message.id)).catch(tellFailure);
    lastEnd.current = end;
    if ((await end) !== false) return;
    unsent.current = message;
    setPosted((last) => last.filter((each) => each !== message));
    setText((next) => [message.text, next].filter(Boolean).join('\n'));
  }

  return (
    <KeyboardAvoidingView behavior="padding" automaticOffset style={styles.screen}>
      <SheetScreen
        top={top}
        list={
          <SheetList
            ref={list}
            data={shown}
            renderItem={({ item }) => (
              <ChatItems message={item} isUnderway={underway.includes(item)} onHold={onHold} />
            )}
            keyExtractor={({ id }) => id}
            isLoading={!messages}
            ListEmptyComponent={messages ? <>{empty}</> : null}
            maintainVisibleContentPosition={atTheEnd}
          />
        }
        foot={
          <View style={styles.entry}>
            <AnimatedInput
              label="Enter message"
              value={text}
              error={error}
              onChangeText={(typed) => {
                setText(typed);
                setError('');
              }}
            />
            <Pressable
              role="button"
              aria-label="Send"
              style={({ pressed }) => [styles.send, pressed && styles.pressed]}
              // The second tap of a double tap would find the field empty, and say so.
              onPress={() => !isSecondTap() && send()}
            >
              <Image source={ImgResource.get('sendChat')} style={styles.icon} resizeMode="contain" />
            </Pressable>
          </View>
        }
      >
        {children}
      </SheetScreen>
    </KeyboardAvoidingView>
  );
}

const atTheEnd = {
  startRenderingFromBottom: true,
  autoscrollToBottomThreshold: 1,
  animateAutoScrollToBottom: false,
};

function tellFailure() {
  showAlert('Error', 'We could not confirm that your message was sent. Please try again.');
  return false;
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  entry: { flexDirection: 'row', gap: 8 },
  send: { width: 56, height: 56, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
  icon: { width: 25, height: 25 },
});
