import { makeUseActions } from '../../store/useActions';
import { bookings } from './requests/bookings';
import { chat } from './requests/chat';
import { lodgings } from './requests/lodgings';
import * as types from './types';

export const requests = { ...lodgings, ...bookings, ...chat };

const reset = (type: string) => () => ({ type });

export const useActions = makeUseActions({
  ...requests,
  /** The member has seen a conversation, whose messages have these times, from the first to the last. */
  noteRead: (times: number[]) => ({ type: types.MESSAGES_READ, data: times }),
  resetError: reset(types.RESET_ERROR),
  resetRoomList: reset(types.RESET_ROOM_LIST),
  resetUpdateProperty: reset(types.RESET_UPDATE_PROPERTY),
  resetUpdateRoom: reset(types.RESET_UPDATE_ROOM),
  resetSearchHotel: reset(types.RESET_SEARCH_HOTEL),
  resetAddRooms: reset(types.RESET_ADD_ROOM),
  resetAddProperty: reset(types.RESET_ADD_PROPERTY),
  resetErrorMsg: reset(types.RESET_ERROR_MSG),
  resetCreditCardInfo: reset(types.RESET_CREDIT_CARD_INFO),
  resetCreditCardPayment: reset(types.RESET_CREDIT_CARD_PAYMENT),
  checkStatusPayment: reset(types.CHECK_SATUS_PAYMENT),
  ResetErrorSubmit: reset(types.BOOK_SUBMIT_ERROR),
  ResetErrorChangeStatus: reset(types.CHANGE_STATUS_ERROR),
});
