import dayjs from 'dayjs';

import { json } from '../http';
import { open } from '../rest';
import type { Service } from '../Service';
import { type World, perWorld } from '../World';

type Message = Record<string, unknown>;

const chats = perWorld(() => new Map<string, Message>([firstQuestion()]));

/** The messages between guests and owners, as the real-time database keeps them. */
export const hotelChat: Service = {
  routes: {
    'GET /chats.json': ({ world, body: { orderBy, equalTo } }) => {
      const messages = [...chats(world)];
      if (orderBy === undefined) return selected(messages);
      const [field, value] = [JSON.parse(String(orderBy)), JSON.parse(String(equalTo))];
      return selected(messages.filter(([, message]) => message[field] === value));
    },
    'GET /chats/:key': open(['key'], ({ world, fields }) =>
      json(chats(world).get(fields.key.replace(/\.json$/, '')) ?? null),
    ),
    'PUT /chats/:key': open(['key'], ({ world, headers, body, fields }) => {
      const { key: _, ...message } = body;
      const key = fields.key.replace(/\.json$/, '');
      const isTaken = headers['if-match'] === 'null_etag' && chats(world).has(key);
      if (isTaken) return json({ error: 'ETag conflict' }, 412);
      chats(world).set(key, message);
      return json(message);
    }),
  },
};

/** Whoever asked a member about a lodging. */
export const inquirersOf = (world: World, owner: string) =>
  new Set(
    [...chats(world).values()]
      .filter(({ receiver_regcode }) => receiver_regcode === owner)
      .map(({ sender_regcode }) => sender_regcode),
  );

/** The database knows no empty lists. */
const selected = (messages: [key: string, message: Message][]) =>
  json(messages.length ? Object.fromEntries(messages) : null);

function firstQuestion(): [key: string, message: Message] {
  const asked = dayjs().subtract(3, 'hours');
  const message = {
    id: '0f0a9a52-5a0c-4f6e-9a36-4b1c8d1f7c11',
    sender_name: 'JOSE CRUZ PEÑA',
    sender_regcode: 'VLM2051938',
    receiver_name: 'MARIA LUISA REYES SANTOS',
    receiver_regcode: 'VLM1002744',
    property_id: 102,
    property_name: 'Hotel Sinag',
    date_sent: asked.format('MMM-DD-YYYY hh:mm:ss a'),
    sent_time: asked.format('YYYY-MM-DD H:mm:ss'),
    time: asked.valueOf(),
    flag: 1,
    message: 'Good day! Is there a place to park a van?',
    position: 'VLM2051938',
  };
  return [String(message.time), message];
}
