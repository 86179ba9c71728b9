/** One conversation of two members. Its sender is who began it, whoever writes later. */
export interface ChatThread {
  threadId: string;
  /** the codes of both */
  members: string[];
  sender_regcode: string;
  sender_name: string;
  receiver_regcode: string;
  /** the receiver's code, until their own app has told the name */
  receiver_name: string;
  /** in milliseconds */
  last_chat_date: number;
  last_message: string;
  last_message_by: string;
  /** how many messages in a row the other one has not read */
  count: number;
  /** 0 once the last message has been notified */
  notif?: number;
  /** "true" where that member has archived the thread */
  sender_delete?: string;
  receiver_delete?: string;
}

export interface ChatMessage {
  messageId: string;
  /** in milliseconds */
  date: number;
  message: string;
  sender_regcode: string;
  /** "true" once its author has taken it back */
  isHidden: string;
  deleted_date?: number;
}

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
