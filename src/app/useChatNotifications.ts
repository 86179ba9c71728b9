import { useEffect, useState } from 'react';
import { AppState } from 'react-native';

import { shown } from '../api/answers';
import { documents } from '../api/documents';
import { partnerIn, readThreads, type ChatThread } from '../modules/members/chats';
import { notify } from '../platform/notifications';
import { useStore } from '../store/useStore';

const checkEvery = 2000;

/**
 * Tells a signed-in member of new chat messages, as long as the system lets the app run, and gives the member's
 * threads, newest first; none until they are known.
 */
export function useChatNotifications() {
  const regcode = useStore(({ login }) => (login.isLoggedIn === false ? '' : shown(login.session.REGCODE)));
  const [threads, setThreads] = useState<ChatThread[]>();

  useEffect(() => {
    if (!regcode) return;
    const ofMember = { field: 'members', contains: regcode };
    // Both the subscription and the timer see a message, and a failed update leaves its mark standing.
    const notified = new Map<string, number>();
    let hasLeft = false;
    const show = (found: unknown[]) => {
      if (hasLeft) return;
      const newestFirst = readThreads(found)
        .sort((a, b) => a.last_chat_date - b.last_chat_date)
        .reverse();
      setThreads(newestFirst);
      newestFirst
        .filter((thread) => thread.last_message_by !== regcode && thread.notif !== 0)
        .filter((thread) => notified.get(thread.threadId) !== thread.last_chat_date)
        .forEach((thread) => {
          notified.set(thread.threadId, thread.last_chat_date);
          notifyThread(thread, regcode).catch(() => {});
        });
    };

    const stopWatching = documents.watch('Thread', ofMember, show);
    let timer: ReturnType<typeof setInterval> | undefined;
    const listener = AppState.addEventListener('change', (state) => {
      clearInterval(timer);
      if (state !== 'background') return;
      timer = setInterval(() => {
        documents
          .find('Thread', ofMember)
          .then(show)
          .catch(() => {});
      }, checkEvery);
    });
    return () => {
      hasLeft = true;
      stopWatching();
      clearInterval(timer);
      listener.remove();
      setThreads(undefined);
    };
  }, [regcode]);

  return threads;
}

function notifyThread(thread: ChatThread, own: string) {
  documents.update('Thread', thread.threadId, { notif: 0 }).catch(() => {});
  return notify(partnerIn(thread, own).name, thread.last_message);
}
