import { ChatRow } from '../../../../components/chat/ChatRow';
import type { HotelConversation } from '../../conversations';
import { navigate } from '../../routes';

export function MsgListItem({ item }: { item: HotelConversation }) {
  const isOwn = item.flag === 1;
  return (
    <ChatRow
      title={isOwn ? item.property_name : item.receiver}
      text={item.chat}
      time={item.time}
      isOwn={isOwn}
      count={item.unread || undefined}
      onPress={() => navigate('Chats', { active: item })}
    />
  );
}
