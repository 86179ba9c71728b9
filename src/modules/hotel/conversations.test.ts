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
  expect(conversationsOf('owner', messages)).toMatchObject([
    { receiver: 'guest’s name', property_id: 7, chat: '4', flag: 1, count: 2 },
    { receiver: 'guest’s name', property_id: 8, chat: '3', flag: 0, count: 1 },
    { receiver: 'other’s name', property_id: 7, chat: '2', flag: 0, count: 1 },
  ]);
  const thread = threadOf('owner', { receiver_R: 'guest', property_id: '7' }, messages);
  expect(thread.map(({ time }) => time)).toEqual([1, 4]);
});
