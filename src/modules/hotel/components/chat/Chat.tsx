import { ChatRow } from '../../../../components/chat/ChatRow';
import { SheetList } from '../../../../components/SheetList';
import { SheetScreen } from '../../../../components/SheetScreen';
import { useStore } from '../../../../store/useStore';
import { useSession } from '../../../../store/useSession';
import { conversationsOf } from '../../conversations';
import { navigate } from '../../routes';
import { useMessages } from './useMessages';

/** The member's conversations, with guests as well as with owners. */
export function Chat() {
  const { regcode } = useSession();
  const { messages, failure } = useMessages(10_000);
  const read = useStore(({ hotel }) => hotel.read);
  return (
    <SheetScreen
      list={
        <SheetList
          data={messages && conversationsOf(regcode, messages, read)}
          renderItem={({ item }) => (
            <ChatRow
              title={item.flag === 1 ? item.property_name : item.receiver}
              text={item.chat}
              time={item.time}
              isOwn={item.flag === 1}
              count={item.unread || undefined}
              onPress={() => navigate('Chats', { active: item })}
            />
          )}
          isLoading={!messages && !failure}
          emptyText={failure ?? 'No messages'}
        />
      }
    />
  );
}
