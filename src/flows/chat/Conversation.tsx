import type { FlashListRef } from '@shopify/flash-list';
import { randomUUID } from 'expo-crypto';
import { useEffect, useId, useRef, useState, useSyncExternalStore, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { centred } from '../../components/boxes';
import { FOOT_ROOM } from '../../components/CancelButton';
import { AnimatedInput } from '../../components/chat/AnimatedInput';
import { ChatItems, dateLine, type Message } from '../../components/chat/ChatItems';
import { Picture } from '../../components/Picture';
import { SheetList } from '../../components/SheetList';
import { SheetScreen } from '../../components/SheetScreen';
import { useKept } from '../../forms/useKept';
import { isSecondTap } from '../../platform/strayTap';
import { KeyboardAvoidingView } from '../../platform/keyboard';
import { Pressable } from '../../platform/Pressable';
import { outbox, type Post } from './outbox';

interface ConversationProps {
  /** oldest first; none while they are on their way */
  messages?: readonly Message[];
  /**
   * Writes a message, whose id is in `messages` from then on. One that is sent once more has the same id. After a
   * failure, or `false` if the screen has told the reason itself, the member has the text back.
   */
  onSend: (text: string, id: string) => Promise<boolean | void>;
  /** who writes to the member */
  partner?: string;
  /** whether what the screen asks for beside the text is there */
  passes?: () => boolean;
  onHold?: (message: Message) => void;
  /** Names the conversation: what can't be sent waits in its field, also for a writer who has left. */
  conversation?: string;
  /** in place of messages */
  empty?: ReactNode;
  /** in place of the app's own header */
  top?: ReactNode;
  /** stands above the messages */
  children?: ReactNode;
}

/** The messages of two people, and the field for the next one. A message shows as soon as it is on its way. */
export function Conversation({
  messages,
  partner,
  onSend,
  passes,
  onHold,
  conversation: given,
  empty,
  top,
  children,
}: ConversationProps) {
  const own = useId();
  const conversation = given ?? own;
  const [typed, setTyped] = useKept(`message ${given}`, '');
  const [error, setError] = useState('');
  const list = useRef<FlashListRef<Message>>(null);
  // Whoever reads far above still sees what they have just sent.
  const [sendings, setSendings] = useState(0);
  useEffect(() => {
    list.current?.scrollToEnd({ animated: false });
  }, [sendings]);

  const { underway, returned, shown } = useShown(conversation, messages);

  function send() {
    const text = typed.trim();
    const next: Post = { id: randomUUID(), text, date: dateLine(), isOwn: true, conversation };
    const written = text ? [...returned, next] : returned;
    const isReady = passes?.() ?? true;
    if (written.length === 0) setError('You cannot send empty message');
    if (written.length === 0 || !isReady) return;
    setTyped('');
    setSendings(sendings + 1);
    for (const message of written) outbox.send(message, () => onSend(message.text, message.id));
  }

  return (
    <KeyboardAvoidingView behavior="padding" automaticOffset style={styles.screen}>
      <SheetScreen
        top={top}
        keepsFoot
        list={
          <SheetList
            ref={list}
            data={shown}
            renderItem={({ item }) => (
              <ChatItems
                message={item}
                partner={partner}
                isUnderway={underway.includes(item)}
                onHold={onHold}
              />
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
              value={[...returned.map(({ text }) => text), typed].filter(Boolean).join('\n')}
              error={error}
              onChangeText={(text) => {
                outbox.drop(conversation);
                setTyped(text);
                setError('');
              }}
            />
            <Pressable
              role="button"
              aria-label="Send"
              style={styles.send}
              // The second tap of a double tap would find the field empty, and say so.
              onPress={() => !isSecondTap() && send()}
            >
              <Picture name="sendChat" style={styles.icon} />
            </Pressable>
          </View>
        }
      >
        {children}
      </SheetScreen>
    </KeyboardAvoidingView>
  );
}

/** Apart from the component, where the compiler would make the list anew at each letter. */
function useShown(conversation: string, messages: readonly Message[] = none) {
  const posts = useSyncExternalStore(outbox.watch, () => outbox.posts);
  const arrived = new Set(messages.map(({ id }) => id));
  const pending = posts.filter((post) => post.conversation === conversation && !arrived.has(post.id));
  const underway: readonly Message[] = pending.filter(({ isBack }) => !isBack);
  // It may have arrived all the same: sent once more, each is the same message.
  const returned = pending.filter(({ isBack }) => isBack);
  return { underway, returned, shown: [...messages, ...underway] };
}

const none: never[] = [];

const atTheEnd = {
  startRenderingFromBottom: true,
  autoscrollToBottomThreshold: 1,
  animateAutoScrollToBottom: false,
};

const styles = StyleSheet.create({
  screen: { flex: 1 },
  // No way out stands under it.
  entry: { flexDirection: 'row', gap: 8, marginBottom: 12 - FOOT_ROOM },
  send: { width: 56, height: 56, ...centred },
  icon: { width: 25, height: 25 },
});
