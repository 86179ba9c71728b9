import { useEffect, useState } from 'react';

import type { Message } from '../../../components/chat/ChatItems';
import { ChatHeader } from '../../../components/chat/ChatHeader';
import { Conversation } from '../../../flows/chat/Conversation';
import { withParams } from '../../../navigation/withParams';
import { copyText } from '../../../platform/clipboard';
import { useSession } from '../../../store/useSession';
import { isUnread, isVisible, partnerIn } from '../chats';
import { useOwnThreads } from '../ownThreads';
import type { MembersRoutes } from '../routes';
import { shownMessage, useMessages } from '../useMessages';
import { markRead, postInto, takeBack } from '../writing';
import { MsgModal } from './MsgModal';

export default withParams(Chats, 'active');

/** One conversation with another member. */
function Chats({ active }: MembersRoutes['Chats']) {
  const { regcode } = useSession();
  const { threadId } = active;
  const messages = useMessages(threadId);
  const [held, setHeld] = useState<Message>();

  const isUnreadYet = useOwnThreads()?.some(
    (thread) => thread.threadId === threadId && isUnread(thread, regcode),
  );
  const last = messages?.filter(isVisible).at(-1);
  // The list of threads may hear of it later, when its reader has gone.
  const isNews = last && last.sender_regcode !== regcode && last.date > active.last_chat_date;
  const isWaiting = isUnreadYet || isNews;
  useEffect(() => {
    if (messages && isWaiting) markRead(threadId, messages, regcode).catch(() => {});
  }, [threadId, messages, isWaiting, regcode]);

  const partner = partnerIn(active, regcode);
  return (
    <>
      <Conversation
        top={<ChatHeader title={partner.name} text={`Regcode: ${partner.regcode}`} />}
        conversation={partner.regcode}
        partner={partner.name}
        messages={messages?.map((message) => shownMessage(message, regcode))}
        onSend={(text, id) => postInto([threadId], { id, text, regcode })}
        onHold={setHeld}
      />
      {held && (
        <MsgModal
          title="Message"
          removal="Delete Chat"
          onRemove={held.isOwn ? () => takeBack(threadId, held.id, messages ?? []) : undefined}
          onCopy={() => copyText(held.text)}
          onClose={() => setHeld(undefined)}
        />
      )}
    </>
  );
}
