import { randomUUID } from 'expo-crypto';
import { useState } from 'react';

import { dateLine, type Message } from '../../../components/chat/ChatItems';
import { Conversation } from '../../../flows/chat/Conversation';

/** The other side always gives the same answer. */
export default function Chat() {
  const [messages, setMessages] = useState(() => [answer('Hello this is a test message mate.')]);

  async function send(text: string, id: string) {
    const sent = { id, text, date: dateLine(), isOwn: true };
    setMessages((last) => [...last, sent, answer('Hello this is an example reply mate.')]);
    return true;
  }

  return <Conversation messages={messages} onSend={send} />;
}

const answer = (text: string): Message => ({ id: randomUUID(), text, date: dateLine(), isOwn: false });
