const dealer = { regcode: 'VLM1002744', name: 'MARIA LUISA REYES SANTOS' };

interface Sender {
  regcode: string;
  name: string;
  /** how many messages the dealer has not read */
  count: number;
}

const minute = 60_000;

/** What other members have written to the dealer, whose phone has told of it already: the chat's collections by name. */
export const seedConversations = () => {
  const conversations = [
    conversation('seed-1', { regcode: 'VLM31072', name: 'ANA DIZON', count: 2 }, [
      [60 * minute, 'Good morning po! I am new here.'],
      [59 * minute, 'How do I activate my phone?'],
    ]),
    conversation('seed-2', { regcode: 'VLM40716', name: 'RAMON GARCIA VILLANUEVA', count: 0 }, [
      [1500 * minute, 'Is the load wallet up again?'],
      [1490 * minute, 'Yes, since eight.', dealer.regcode],
      [1480 * minute, 'Thank you!'],
    ]),
  ];
  return new Map([
    ['Thread', new Map(conversations.map(({ thread }) => [thread.threadId, thread]))],
    ...conversations.map(
      ({ thread, messages }) => [`Thread/${thread.threadId}/messages`, new Map(messages)] as const,
    ),
  ]);
};

function conversation(
  threadId: string,
  { regcode, name, count }: Sender,
  lines: [ago: number, message: string, by?: string][],
) {
  const messages = lines.map(([ago, message, by = regcode], index): [string, Record<string, unknown>] => {
    const messageId = `${threadId}-${index}`;
    return [messageId, { messageId, date: Date.now() - ago, message, sender_regcode: by, isHidden: 'false' }];
  });
  const last = messages.at(-1)?.[1];
  const thread: Record<string, unknown> & { threadId: string } = {
    threadId,
    members: [regcode, dealer.regcode],
    sender_regcode: regcode,
    sender_name: name,
    receiver_regcode: dealer.regcode,
    receiver_name: dealer.name,
    last_chat_date: last?.date,
    last_message: last?.message,
    last_message_by: last?.sender_regcode,
    count,
    notif: 0,
  };
  return { thread, messages };
}
