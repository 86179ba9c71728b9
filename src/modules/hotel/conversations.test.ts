import { conversationsOf, threadOf } from './conversations';

const message = (time: number, from: string, to: string, property_id: number) => ({
  time,
  property_id,
  sender_regcode: from,
  sender_name: `${from}’s name`,
  receiver_regcode: to,
  receiver_name: `${to}’s name`,
  message: String(time),
});

const messages = [
  message(1, 'guest', 'owner', 7),
  message(4, 'owner', 'guest', 7),
  message(2, 'other', 'owner', 7),
  message(3, 'guest', 'owner', 8),
];

it('tells conversations apart by member and property, the newest first', () => {
  expect(conversationsOf('owner', messages, [])).toMatchObject([
    { receiver: 'guest’s name', property_id: 7, chat: '4', flag: 1, unread: 0 },
    { receiver: 'guest’s name', property_id: 8, chat: '3', flag: 0, unread: 1 },
    { receiver: 'other’s name', property_id: 7, chat: '2', flag: 0, unread: 1 },
  ]);
  const thread = threadOf('owner', { receiver_R: 'guest', property_id: '7' }, messages);
  expect(thread.map(({ time }) => time)).toEqual([1, 4]);
});

it('takes for new what others wrote after the member has last read or answered', () => {
  const thread = [1, 2, 3, 4].map((time) => message(time, time === 2 ? 'owner' : 'guest', 'owner', 7));
  thread[1]!.receiver_regcode = 'guest';
  const unread = (...read: number[]) => conversationsOf('owner', thread, read)[0]?.unread;
  expect([unread(), unread(1), unread(3), unread(4)]).toEqual([2, 2, 1, 0]);
});
