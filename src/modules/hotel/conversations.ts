import type { ReadMessage } from './records';

/** What a member and another one write to each other about a property. */
export interface HotelConversation {
  /** the key: the other member's code and the property's id */
  category: string;
  /** how many messages are new to the member */
  unread: number;
  /** the other member */
  receiver: string;
  receiver_R: string;
  property_id: ReadMessage['property_id'];
  property_name: string;
  /** the newest message */
  chat: string;
  /** 1 if the member wrote it */
  flag: number;
  /** when it was sent, in milliseconds */
  time: number;
}

/** A member's conversations, the one with the newest message first. */
export function conversationsOf(
  regcode: string,
  messages: readonly ReadMessage[],
  read: readonly number[],
): HotelConversation[] {
  const conversations = new Map<string, HotelConversation>();
  for (const message of [...messages].sort((one, other) => other.time - one.time)) {
    const { property_id, property_name = '', message: chat, time } = message;
    // What members write to themselves counts as received.
    const isReceived = message.receiver_regcode === regcode;
    const receiver_R = isReceived ? message.sender_regcode : message.receiver_regcode;
    const category = `${receiver_R} ${property_id}`;
    if (conversations.has(category)) continue;
    const thread = threadOf(regcode, { receiver_R, property_id }, messages);
    conversations.set(category, {
      category,
      unread: unreadIn(thread, regcode, read),
      receiver: (isReceived ? message.sender_name : message.receiver_name) ?? '',
      receiver_R,
      property_id,
      property_name,
      chat,
      flag: isReceived ? 0 : 1,
      time,
    });
  }
  return [...conversations.values()];
}

/** How many messages came after the newest that was read. Whoever has answered has read what came before. */
const unreadIn = (thread: readonly ReadMessage[], regcode: string, read: readonly number[]) =>
  thread.length -
  1 -
  thread.findLastIndex(({ sender_regcode, time }) => sender_regcode === regcode || read.includes(time));

/** What a member and another one have written about a property, the oldest first. */
export const threadOf = (
  regcode: string,
  { receiver_R, property_id }: Pick<HotelConversation, 'receiver_R' | 'property_id'>,
  messages: readonly ReadMessage[],
) =>
  messages
    .filter((message) => String(message.property_id) === String(property_id))
    .filter(({ sender_regcode, receiver_regcode }) =>
      sender_regcode === regcode
        ? receiver_regcode === receiver_R
        : sender_regcode === receiver_R && receiver_regcode === regcode,
    )
    .sort((one, other) => one.time - other.time);
