import { useState } from 'react';

import { dateLine, type Message } from '../src/components/chat/ChatItems';
import { Conversation } from '../src/flows/chat/Conversation';
import { showAlert } from '../src/platform/alert';

const lines = [
  'Good morning! Is the load wallet up again?',
  'Yes, since eight.',
  'Thank you. Please send 500 to 0917 555 0101, and tell me when it is done, since my customer is waiting here.',
];

const first = lines.map((text, index): Message => {
  return { id: String(index), text, date: dateLine(index * 60_000), isOwn: index === 1, isSeen: index === 1 };
});

/** A message that says "no" can't be sent. */
export function ChatPage() {
  const [messages, setMessages] = useState<Message[]>([
    ...first,
    { id: 'removed', text: '', date: dateLine(300_000), isOwn: true, isRemoved: true },
  ]);
  async function send(text: string, id: string) {
    await new Promise((resolve) => setTimeout(resolve, 1000));
    if (text === 'no') throw new Error('offline');
    setMessages((last) => [...last, { id, text, date: dateLine(), isOwn: true }]);
    return true;
  }
  return <Conversation messages={messages} onSend={send} onHold={({ text }) => showAlert('Held', text)} />;
}
