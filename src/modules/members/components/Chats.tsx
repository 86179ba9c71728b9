import { useEffect, useState } from 'react';

import type { Message } from '../../../components/chat/ChatItems';
import { ChatHeader } from '../../../components/chat/ChatHeader';
import { Conversation } from '../../../components/chat/Conversation';
import { useParams } from '../../../navigation/useParams';
import { copyText } from '../../../platform/clipboard';
import { useSession } from '../../../store/useSession';
import { isUnread, partnerIn } from '../chats';
import { useOwnThreads } from '../ownThreads';
import type { MembersRoutes } from '../routes';
import { shownMessage, useMessages } from '../useMessages';
import { markRead, postInto, takeBack } from '../writing';
import { MsgModal } from './MsgModal';

/** One conversation with another member. */
export default function Chats() {
  const { active } = useParams<MembersRoutes['Chats']>();
  const { regcode } = useSession();
  const threadId = active?.threadId;
  const messages = useMessages(threadId);
  const [held, setHeld] = useState<Message>();
  const close = () => setHeld(undefined);

  const isWaiting = useOwnThreads()?.some(
    (thread) => thread.threadId === threadId && isUnread(thread, regcode),
  );
  useEffect(() => {
    if (threadId && messages && isWaiting) markRead(threadId, messages, regcode).catch(() => {});
  }, [threadId, messages, isWaiting, regcode]);

  if (!active) return null;
  const partner = partnerIn(active, regcode);
  return (
    <>
      <Conversation
        top={<ChatHeader title={partner.name} text={`Regcode: ${partner.regcode}`} />}
        conversation={partner.regcode}
        messages={messages?.map((message) => shownMessage(message, regcode))}
        onSend={(text, id) => postInto([active.threadId], { id, text, regcode })}
        onHold={setHeld}
      />
      {held && (
        <MsgModal
          title="Message"
          removal="Delete Chat"
          onRemove={
            held.isOwn
              ? () => {
                  takeBack(active.threadId, held.id, messages ?? []);
                  close();
                }
              : undefined
          }
          onCopy={() => {
            copyText(held.text);
            close();
          }}
          onClose={close}
        />
      )}
    </>
  );
}
