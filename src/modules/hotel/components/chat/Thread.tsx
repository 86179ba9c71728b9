import dayjs from 'dayjs';
import { useEffect, useEffectEvent } from 'react';

import { fullName } from '../../../../api/fullName';
import { ChatHeader } from '../../../../components/chat/ChatHeader';
import { Conversation } from '../../../../flows/chat/Conversation';
import { EmptyList } from '../../../../components/EmptyList';
import { useIsInFront } from '../../../../navigation/useIsInFront';
import { useStore } from '../../../../store/useStore';
import { useSession } from '../../../../store/useSession';
import { threadOf, type HotelConversation } from '../../conversations';
import { useActions } from '../../requests';
import { useMessages } from './useMessages';

type ThreadProps = Pick<HotelConversation, 'receiver' | 'receiver_R' | 'property_id' | 'property_name'>;

/** What the member and another one write to each other about a property. */
export function Thread({ receiver, receiver_R, property_id, property_name }: ThreadProps) {
  const actions = useActions();
  const { regcode } = useSession();
  const { FIRSTNAME, MIDDLENAME, LASTNAME } = useStore(({ login }) => login.session);
  const { messages, failure } = useMessages(20_000);
  const thread = messages && threadOf(regcode, { receiver_R, property_id }, messages);
  const newest = thread?.at(-1)?.time;
  const isInFront = useIsInFront();
  const noteRead = useEffectEvent(() => thread && actions.noteRead(thread.map(({ time }) => time)));
  useEffect(() => {
    if (newest && isInFront) noteRead();
  }, [newest, isInFront]);

  async function send(message: string, id: string) {
    // A phone whose clock is behind would put an answer before its question.
    const now = dayjs(Math.max(Date.now(), (thread?.at(-1)?.time ?? 0) + 1));
    const sent = await actions.SendMessages({
      id,
      sender_name: fullName(FIRSTNAME, MIDDLENAME, LASTNAME),
      sender_regcode: regcode,
      receiver_name: receiver,
      receiver_regcode: receiver_R,
      property_id,
      property_name,
      message,
      date_sent: now.format('MMM-DD-YYYY hh:mm:ss a'),
      sent_time: now.format('YYYY-MM-DD H:mm:ss'),
      time: now.valueOf(),
      flag: 1,
      position: regcode,
    });
    // Whoever has signed out meanwhile never hears how it ended, and the next member reads nothing of theirs.
    if (!sent) return false;
    if (sent.error) throw sent.error;
    actions.GetMessages(regcode);
    return true;
  }

  return (
    <Conversation
      top={<ChatHeader title={property_name} text={receiver_R} />}
      messages={(failure ? [] : thread)?.map(({ id, time, message, date_sent = '', position, seen }) => ({
        id: id ?? String(time),
        text: message,
        date: date_sent,
        isOwn: position === regcode,
        isSeen: seen === 'seen',
      }))}
      conversation={`${property_id} ${receiver_R}`}
      partner={receiver}
      onSend={send}
      empty={failure && <EmptyList text={failure} />}
    />
  );
}
