import { ChatRow } from '../../../components/chat/ChatRow';
import { isUnread, partnerIn, type ChatThread } from '../chats';
import { navigate } from '../routes';

interface ThreadRowProps {
  thread: ChatThread;
  /** the member's own code */
  own: string;
  onHold: () => void;
}

export function ThreadRow({ thread, own, onHold }: ThreadRowProps) {
  return (
    <ChatRow
      title={partnerIn(thread, own).name}
      text={thread.last_message}
      time={thread.last_chat_date}
      isOwn={thread.last_message_by === own}
      count={isUnread(thread, own) ? thread.count : undefined}
      onPress={() => navigate('Chats', { active: thread })}
      onHold={onHold}
    />
  );
}
