import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Button } from '../../../components/Button';
import { Size } from '../../../components/letters';
import { SheetList } from '../../../components/SheetList';
import { SheetScreen } from '../../../components/SheetScreen';
import { useSession } from '../../../store/useSession';
import { isArchived, partnerIn, type ChatThread } from '../chats';
import { useOwnThreads } from '../ownThreads';
import { navigate } from '../routes';
import { archive } from '../writing';
import { MsgModal } from './MsgModal';
import { ThreadRow } from './ThreadRow';

/** The member's conversations. */
export default function OnlineChat() {
  const { regcode } = useSession();
  const threads = useOwnThreads()?.filter((thread) => !isArchived(thread, regcode));
  const { bottom } = useSafeAreaInsets();
  const [held, setHeld] = useState<ChatThread>();
  return (
    <View style={styles.screen}>
      <SheetScreen
        list={
          <SheetList
            data={threads}
            isLoading={!threads}
            keyExtractor={({ threadId }) => threadId}
            renderItem={({ item }) => <ThreadRow thread={item} own={regcode} onHold={() => setHeld(item)} />}
            emptyText="No messages yet"
            // Lets the last row scroll clear of the button.
            ListFooterComponent={<View style={styles.end} />}
          />
        }
      />
      <Button
        label="New message "
        logo="chat"
        style={[styles.button, { bottom: 30 + bottom }]}
        labelStyle={styles.label}
        onPress={() => navigate('NewChat')}
      />
      {held && (
        <MsgModal
          title={partnerIn(held, regcode).name}
          removal="Archive Conversation"
          onRemove={() => archive(held, regcode)}
          onClose={() => setHeld(undefined)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  end: { height: 100 },
  button: {
    position: 'absolute',
    right: 20,
    height: 50,
    paddingHorizontal: 20,
    borderRadius: 25,
    boxShadow: '0 8px 24px rgba(0, 83, 160, 0.3)',
  },
  label: { fontSize: Size.text },
});
