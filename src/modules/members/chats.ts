import { fallback, number } from 'valibot';

import { carried, listOf, maybe, read, text, whole, words, type Answered } from '../../api/answers';

const numberOrNone = fallback(number(), 0);

/** One conversation of two members. Its sender is who began it, whoever writes later. */
const chatThread = whole({
  threadId: text,
  /** the codes of both */
  members: listOf(text),
  sender_regcode: words,
  sender_name: words,
  receiver_regcode: words,
  /** the receiver's code, until their own app has told the name */
  receiver_name: words,
  /** in milliseconds */
  last_chat_date: numberOrNone,
  last_message: words,
  last_message_by: words,
  /** how many messages in a row the other one has not read */
  count: numberOrNone,
  /** 0 once the last message has been notified */
  notif: carried,
  /** "true" where that member has archived the thread */
  sender_delete: carried,
  receiver_delete: carried,
});
export type ChatThread = Answered<typeof chatThread.entries>;

const chatMessage = whole({
  messageId: text,
  /** in milliseconds */
  date: numberOrNone,
  message: words,
  sender_regcode: words,
  /** "true" once its author has taken it back */
  isHidden: carried,
  deleted_date: maybe(number()),
});
export type ChatMessage = Answered<typeof chatMessage.entries>;

// Whoever can write into the shared documents could else break every start of another member's app.
export const readThreads = (found: unknown) => read(listOf(chatThread), found);
export const readMessages = (found: unknown) => read(listOf(chatMessage), found);

export interface ChatUser {
  regcode: string;
  name: string;
  thread: string[];
  unseen_msg: number;
}

export const isVisible = ({ isHidden }: ChatMessage) => isHidden !== 'true';

export const messagesOf = (threadId: string) => `Thread/${threadId}/messages`;

/** Whom a member writes to in a thread. */
export const partnerIn = (thread: ChatThread, own: string) =>
  thread.receiver_regcode === own
    ? { regcode: thread.sender_regcode, name: thread.sender_name }
    : { regcode: thread.receiver_regcode, name: thread.receiver_name };

export const isUnread = ({ last_message_by, count }: ChatThread, own: string) =>
  last_message_by !== own && count !== 0;

export const isArchived = ({ sender_regcode, sender_delete, receiver_delete }: ChatThread, own: string) =>
  (sender_regcode === own ? sender_delete : receiver_delete) === 'true';
