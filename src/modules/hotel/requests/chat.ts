import { read, rows } from '../../../api/answers';
import { realtimeDatabase } from '../../../api/realtimeDatabase';
import { request } from '../../../store/request';
import { chatMessage, type HotelChatMessage } from '../records';
import * as types from '../types';

/** Where each message was written: it may have arrived, though its answer was lost, and goes nowhere else then. */
const places = new Map<string, number>();

/** What guests and owners write to each other. */
export const chat = {
  GetMessages: request({
    types: types.MESSAGES,
    slot: 'Messages',
    keepsLast: true,
    resets: [types.RESET_ERROR_MSG],
    fields: (regcode: string) => ({ regcode }),
    via: async ({ regcode }) => {
      const [sent, received] = await Promise.all([
        realtimeDatabase.find('/chats', 'sender_regcode', regcode),
        realtimeDatabase.find('/chats', 'receiver_regcode', regcode),
      ]);
      const fromOthers = received.filter(({ sender_regcode }) => sender_regcode !== regcode);
      return { code: 200, data: read(rows(chatMessage), [...sent, ...fromOthers]) };
    },
  }),

  SendMessages: request({
    types: types.SEND_MESSAGES,
    fields: (message: HotelChatMessage) => message,
    via: async (message) => {
      const { id } = message;
      for (let time = places.get(id) ?? message.time; ; time += 1) {
        places.set(id, time);
        const there = await realtimeDatabase.create(`/chats/${time}`, { ...message, time });
        // Another message of the same moment must not be written over.
        if (!there || there.id === id) return { time };
      }
    },
  }),
};
