import { steps } from '../../store/request';

/** The texts stay as they are, misspelt or not. */
const type = (name: string) => `hotel/types/${name}`;
const inProgress = (operation: string) => steps(type(operation), '_INPROGRESS');

export const SEARCH_HOTELS = inProgress('SEARCH_HOTELS');
export const FETCH_ROOMS_HOTELS = inProgress('FETCH_ROOMS_HOTELS');
export const FETCH_ROOMS_REVIEWS = inProgress('FETCH_ROOMS_REVIEWS');
export const FETCH_DASHBOARD = inProgress('FETCH_DASHBOARD');
export const ADD_HOTEL_PROPERTY = inProgress('ADD_HOTEL_PROPERTY');
export const FETCH_PROPERTY_HOTELS = inProgress('FETCH_PROPERTY_HOTELS');
export const EDIT_HOTEL_PROPERTY = inProgress('EDIT_HOTEL_PROPERTY');
export const ADD_PROPERTY_ROOM = inProgress('ADD_PROPERTY_ROOM');
export const EDIT_ROOM_HOTEL = inProgress('EDIT_ROOM_HOTEL');
export const MESSAGES = inProgress('MESSAGES');
export const SEND_MESSAGES = inProgress('SEND_MESSAGES');
export const MESSAGES_READ = type('MESSAGES_READ');
export const TRANSACTION_HISTORY = inProgress('TRANSACTION_HISTORY');
export const CREDIT_CARD_INFO = {
  ...inProgress('CREDIT_CARD_INFO'),
  failed: type('TRANSACTION_HISTORYCREDIT_CARD_INFO_FAILED_FAILED'),
};
export const CREDIT_CARD_PAYMENT = inProgress('CREDIT_CARD_PAYMENT');
export const CHECK_STATUS_PAYMENT = {
  ...inProgress('CHECK_STATUS__PAYMENT'),
  start: type('CHECK_STATUS_PAYMENT_INPROGRESS'),
};
export const BOOK_SUBMIT = inProgress('BOOK_SUBMIT');
export const TRANSACTION_CHANGE_STATUS = inProgress('TRANSACTION_CHANGE_STATUS');

export const RESET_ERROR = type('RESET_ERROR');
export const RESET_ROOM_LIST = type('RESET_ROOM_LIST');
export const RESET_UPDATE_PROPERTY = type('RESET_UPDATE_PROPERTY');
export const RESET_UPDATE_ROOM = type('RESET_UPDATE_ROOM');
export const RESET_SEARCH_HOTEL = type('RESET_SEARCH_HOTEL');
export const RESET_ADD_ROOM = type('RESET_ADD_ROOM');
export const RESET_ADD_PROPERTY = type('RESET_ADD_PROPERTY');
export const RESET_ERROR_MSG = type('RESET_ERROR_MSG');
export const RESET_CREDIT_CARD_INFO = type('RESET_CREDIT_CARD_INFO');
export const RESET_CREDIT_CARD_PAYMENT = type('RESET_CREDIT_CARD_PAYMENT');
export const CHECK_SATUS_PAYMENT = type('CHECK_SATUS_PAYMENT');
export const BOOK_SUBMIT_ERROR = type('BOOK_SUBMIT_ERROR');
export const CHANGE_STATUS_ERROR = type('CHANGE_STATUS_ERROR');
