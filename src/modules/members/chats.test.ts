import { readThreads } from './chats';

it('keeps what can be drawn of a conversation, whatever somebody has written into it', () => {
  const odd = { threadId: 'T1', members: ['ANA', {}], last_message: { text: 'Hi' }, last_chat_date: 'now' };
  expect(readThreads([odd, { last_message: 'Hi' }, null])).toEqual([
    expect.objectContaining({ threadId: 'T1', members: ['ANA'], last_message: '', last_chat_date: 0 }),
  ]);
});
