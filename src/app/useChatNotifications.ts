import { useEffect } from 'react';
import { AppState } from 'react-native';

import { documents } from '../api/documents';
import { notify } from '../platform/notifications';
import { useStore } from '../store/store';

export interface ChatThread {
  threadId: string;
  /** the codes of both members */
  members: string[];
  /** in milliseconds */
  last_chat_date: number;
  last_message_by: string;
  last_message: string;
  /** 0 once the last message has been notified */
  notif?: number;
  sender_regcode: string;
  sender_name: string;
  receiver_name: string;
}

const checkEvery = 2000;

/** Tells a signed-in member of new chat messages, as long as the system lets the app run. */
export function useChatNotifications() {
  const regcode = useStore(({ login }) => (login.isLoggedIn === false ? undefined : login.session.REGCODE));

  useEffect(() => {
    if (!regcode) return;
    const ofMember = { field: 'members', contains: regcode };
    // Both the subscription and the timer see a message, and a failed update leaves its mark standing.
    const notified = new Map<string, number>();
    const notifyNew = (threads: ChatThread[]) =>
      threads
        .filter((thread) => thread.last_message_by !== regcode && thread.notif !== 0)
        .filter((thread) => notified.get(thread.threadId) !== thread.last_chat_date)
        .sort((a, b) => b.last_chat_date - a.last_chat_date)
        .forEach((thread) => {
          notified.set(thread.threadId, thread.last_chat_date);
          notifyThread(thread).catch(() => {});
        });

    const stopWatching = documents.watch<ChatThread>('Thread', ofMember, notifyNew);
    let timer: ReturnType<typeof setInterval> | undefined;
    const listener = AppState.addEventListener('change', (state) => {
      clearInterval(timer);
      if (state !== 'background') return;
      timer = setInterval(() => {
        documents
          .find<ChatThread>('Thread', ofMember)
          .then(notifyNew)
          .catch(() => {});
      }, checkEvery);
    });
    return () => {
      stopWatching();
      clearInterval(timer);
      listener.remove();
    };
  }, [regcode]);
}

function notifyThread(thread: ChatThread) {
  documents.update('Thread', thread.threadId, { notif: 0 }).catch(() => {});
  const isBySender = thread.last_message_by === thread.sender_regcode;
  return notify(isBySender ? thread.sender_name : thread.receiver_name, thread.last_message);
}
