import { useEffect, useState } from 'react';

import { documents } from '../../api/documents';
import { dateLine, type Message } from '../../components/chat/ChatItems';
import { isVisible, messagesOf, readMessages, type ChatMessage } from './chats';

/** All messages of a thread, oldest first, and whatever comes; none until they are known. */
export function useMessages(threadId = '') {
  const [watched, setWatched] = useState<{ threadId: string; messages: ChatMessage[] }>();
  useEffect(() => {
    if (!threadId) return;
    return documents.watch(messagesOf(threadId), 'all', (found) =>
      setWatched({ threadId, messages: readMessages(found).sort((a, b) => a.date - b.date) }),
    );
  }, [threadId]);
  return watched?.threadId === threadId ? watched.messages : undefined;
}

export function shownMessage(message: ChatMessage, own: string): Message {
  const isRemoved = !isVisible(message);
  return {
    id: message.messageId,
    text: message.message,
    date: dateLine(isRemoved ? message.deleted_date : message.date),
    isOwn: message.sender_regcode === own,
    isRemoved,
  };
}
