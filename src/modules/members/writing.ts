import { randomUUID } from 'expo-crypto';

import { documents, type Transaction } from '../../api/documents';
import { removedText } from '../../components/chat/ChatItems';
import { hearOf } from '../../faults';
import { showAlert } from '../../platform/alert';
import {
  isUnread,
  isVisible,
  messagesOf,
  partnerIn,
  type ChatMessage,
  type ChatThread,
  type ChatUser,
} from './chats';

/** A message on its way. */
interface Post {
  id: string;
  text: string;
  /** who writes it */
  regcode: string;
}

/** Writes to the owner of a code: into every thread that the two have, or into a new one. */
export async function postTo(receiver: string, post: Post, authorName: string) {
  // If this fails, nobody knows whether they have one: then a new one would tear their conversation apart.
  const own = await documents.find<ChatThread>('Thread', { field: 'members', contains: post.regcode });
  const shared = own.filter(({ members }) => members.includes(receiver)).map(({ threadId }) => threadId);
  if (shared.length > 0) await postInto(shared, post, { seen: false });
  else await startThread(receiver, post, authorName);
}

/** Adds a message to threads. Whoever has archived one finds it in the list again. */
export function postInto(threadIds: string[], post: Post, more?: { seen: boolean }) {
  return documents.transact(async ({ get, set }) => {
    const threads = await Promise.all(
      threadIds.map(async (threadId): Promise<ChatThread[]> => {
        // It is there, and only the answer was lost.
        if (await get(messagesOf(threadId), post.id)) return [];
        const thread = await read(get, threadId);
        // A phone whose clock is behind would put an answer before its question.
        const date = Math.max(Date.now(), thread.last_chat_date + 1);
        return [
          {
            ...thread,
            ...lastBy(post, date),
            receiver_name: await receiverName(get, thread),
            count: thread.last_message_by === post.regcode ? thread.count + 1 : 1,
            sender_delete: 'false',
            receiver_delete: 'false',
          },
        ];
      }),
    );
    for (const thread of threads.flat()) {
      const { threadId, last_chat_date } = thread;
      const receiver_regcode = partnerIn(thread, post.regcode).regcode;
      set('Thread', threadId, thread);
      set(messagesOf(threadId), post.id, {
        ...messageOf(post, last_chat_date),
        receiver_regcode,
        ...more,
      });
    }
  });
}

function startThread(receiver: string, post: Post, authorName: string) {
  const threadId = randomUUID();
  const date = Date.now();
  return documents.transact(async ({ get, set }) => {
    const codes = [post.regcode, receiver];
    const [author, other] = await Promise.all(codes.map((regcode) => get<ChatUser>('Users', regcode)));
    const receiver_name = other?.name || receiver;
    const join = (regcode: string, name: string, known?: ChatUser) => {
      const thread = [...(known?.thread ?? []), threadId];
      set('Users', regcode, { unseen_msg: 0, ...known, regcode, name, thread });
    };
    join(post.regcode, authorName, author);
    join(receiver, receiver_name, other);
    set('Thread', threadId, {
      threadId,
      members: codes,
      sender_regcode: post.regcode,
      sender_name: authorName,
      receiver_regcode: receiver,
      receiver_name,
      ...lastBy(post, date),
      count: 1,
    });
    set(messagesOf(threadId), post.id, { ...messageOf(post, date), receiver_name });
  });
}

const lastBy = ({ text, regcode }: Post, date: number) => ({
  last_chat_date: date,
  last_message: text,
  last_message_by: regcode,
  notif: 1,
});

const messageOf = ({ id, text, regcode }: Post, date: number) => ({
  date,
  message: text,
  sender_regcode: regcode,
  messageId: id,
  isHidden: 'false',
});

/** Notes in a thread that the member has read what the other one wrote, all messages being given. */
export function markRead(threadId: string, messages: readonly ChatMessage[], own: string) {
  return documents.transact(async ({ get, set }) => {
    const thread = await read(get, threadId);
    // Whatever came in meanwhile is marked once it shows.
    const isShown = messages.filter(isVisible).at(-1)?.message === thread.last_message;
    if (isShown && isUnread(thread, own)) set('Thread', threadId, { ...thread, count: 0 });
  });
}

async function read(get: Transaction['get'], threadId: string) {
  const thread = await get<ChatThread>('Thread', threadId);
  if (!thread) throw new Error('There is no such thread');
  return thread;
}

/** A thread knows its receiver only by code until their own app has told the name. */
async function receiverName(get: Transaction['get'], { receiver_name, receiver_regcode }: ChatThread) {
  if (receiver_name !== receiver_regcode) return receiver_name;
  return (await get<ChatUser>('Users', receiver_regcode))?.name || receiver_name;
}

/** The message stays in its place, and says that it was removed; the thread shows what is left. */
export function takeBack(threadId: string, messageId: string, messages: readonly ChatMessage[]) {
  const visible = messages.filter(isVisible);
  const place = visible.findIndex((message) => message.messageId === messageId);
  const last = visible.filter((_, index) => index !== place).at(-1);
  return documents
    .transact(async ({ get, set }) => {
      const [thread, message] = await Promise.all([
        read(get, threadId),
        get<ChatMessage>(messagesOf(threadId), messageId),
      ]);
      if (!message) throw new Error('There is no such message');
      set(messagesOf(threadId), messageId, { ...message, isHidden: 'true', deleted_date: Date.now() });
      // Something newer has come in meanwhile, and stays the last one.
      if (thread.last_message !== visible.at(-1)?.message) return;
      const wasUnread = place >= visible.length - thread.count;
      const isSameAuthor = last?.sender_regcode === thread.last_message_by;
      const count = isSameAuthor ? thread.count - Number(wasUnread) : 0;
      set('Thread', threadId, {
        ...thread,
        last_chat_date: last?.date ?? thread.last_chat_date,
        last_message: last?.message ?? removedText,
        last_message_by: last?.sender_regcode ?? thread.last_message_by,
        count,
        // What was read is no news.
        ...(count === 0 && { notif: 0 }),
      });
    })
    .catch(tellKept);
}

/** Leaves a thread out of the member's own list, until its next message. */
export const archive = ({ threadId, sender_regcode }: ChatThread, own: string) =>
  documents
    .update('Thread', threadId, { [sender_regcode === own ? 'sender_delete' : 'receiver_delete']: 'true' })
    .catch(tellKept);

function tellKept(caught: unknown) {
  if (caught instanceof Error) hearOf(caught);
  showAlert('Error', 'This item cannot be remove.');
}
