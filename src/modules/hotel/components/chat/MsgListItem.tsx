import { ChatRow } from '../../../../components/chat/ChatRow';
import type { HotelConversation } from '../../conversations';
import { navigate } from '../../routes';

/** Every conversation looks new: nobody marks what was read. */
export function MsgListItem({ item }: { item: HotelConversation }) {
  const isOwn = item.flag === 1;
  return (
    <ChatRow
      title={isOwn ? item.property_name : item.receiver}
      text={item.chat}
      time={item.time}
      isOwn={isOwn}
      count={item.count}
      onPress={() => navigate('Chats', { active: item })}
    />
  );
}
