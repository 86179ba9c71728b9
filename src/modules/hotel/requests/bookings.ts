import { record, rows, text } from '../../../api/answers';
import { post } from '../../../api/transports';
import { manila } from '../../../manila';
import { deviceId, ipAddress } from '../../../platform/device';
import { request } from '../../../store/request';
import { transaction, type HotelProperty, type HotelRoom, type HotelTransaction } from '../records';
import { to } from '../routes';
import { stayPrice, type HotelSearchParams } from '../stay';
import * as types from '../types';

export interface Stay {
  property: HotelProperty;
  rooms: readonly HotelRoom[];
  search: HotelSearchParams;
  special_instruction: string;
}

export interface Guest {
  regcode: string;
  name: string;
  email: string;
  mobile: string;
}

/** What a card payment needs of its booking. */
export type Payable = Pick<HotelTransaction, 'transaction_no' | 'price' | 'owner_regcode' | 'client_regcode'>;

/** A card as its holder types it. It travels once, and is kept nowhere. */
export interface Card {
  card_number: string;
  expiry_month: string;
  expiry_year: string;
  cvv: string;
  cardholder_name: string;
}

/** A card payment that the guest has yet to authorise, on the first page that `actions` names. */
export interface StartedPayment {
  id: string;
  actions: { url: string }[];
  /** of the booking */
  transaction_no: string;
}

export interface ConfirmedStay {
  message?: string;
  transaction_no: string;
}

const checkPayment = post('/v2-hotels-transaction/check-request-payment-creditcard', {
  data: record({ status: text }),
});

/** Stays, and the card payments that confirm them. */
export const bookings = {
  BookSubmit: request({
    types: types.BOOK_SUBMIT,
    slot: 'BookSubmitResponse',
    startsFresh: true,
    resets: [types.BOOK_SUBMIT_ERROR],
    fields: async (
      { property, rooms, search, special_instruction }: Stay,
      guest: Guest,
      transpass: string,
    ) => ({
      actionId: 'solvano/solvano_transaction',
      dev_id: deviceId(),
      ip_address: await ipAddress(),
      client_regcode: guest.regcode,
      property_id: property.id,
      room_id: rooms.map(({ id }) => id).join(FIELD_SEPARATOR),
      owner_regcode: property.regcode_owner ?? '',
      client_email: guest.email,
      client_mobile: guest.mobile,
      special_instruction,
      date_booked: manila().format('YYYY-MM-DD hh:mm A'),
      price: stayPrice(rooms, search).toFixed(2).padStart(6, '0'),
      datetime_from: manila(search.checkIn).format('YYYY-MM-DD'),
      datetime_to: manila(search.checkOut).format('YYYY-MM-DD'),
      adult: search.adult,
      children: search.children,
      transpass,
      transaction_no: `SOLVANO${guest.regcode}${Math.floor(Math.random() * 8888888888 + 1111111111)}`,
    }),
    via: post('/v2-hotels-transaction/book_hotel', {}),
    keep: (_, { transaction_no, price, owner_regcode, client_regcode }) => ({
      tracNo: transaction_no,
      params: { price, owner_regcode, client_regcode },
    }),
    done: ({ tracNo, params }, [, { name }]) =>
      to('CreditCard', { tracNo, params: { ...params, client_name: name } }),
    unclear: {
      message:
        'We could not confirm whether your stay was booked. ' +
        'Please look at your transaction history before you book it again.',
      look: { label: 'Transaction History', route: to('History') },
    },
  }),

  TransactionHistory: request({
    types: types.TRANSACTION_HISTORY,
    slot: 'TransactionHistoryResponse',
    startsFresh: true,
    fields: (regcode: string) => ({ regcode }),
    via: post('/v2-hotels-transaction/get_transaction_historyv2', {
      data: rows(transaction),
    }),
  }),

  CreateCreditCardInfo: request({
    types: types.CREDIT_CARD_INFO,
    slot: 'CreateCreditCardInfoResponse',
    startsFresh: true,
    resets: [types.RESET_CREDIT_CARD_INFO],
    fields: (card: Card, { owner_regcode, client_regcode, price }: Payable) => ({
      ...card,
      regcode_owner: owner_regcode,
      regcode_client: client_regcode,
      price,
    }),
    via: post('/v2-hotels-transaction/create-creditcard-info', {
      data: record({ id: text }),
    }),
  }),

  CreateCreditCardPayment: request({
    types: types.CREDIT_CARD_PAYMENT,
    slot: 'CreateCreditCardPaymentResponse',
    startsFresh: true,
    resets: [types.RESET_CREDIT_CARD_PAYMENT],
    fields: ({ owner_regcode, client_regcode, price }: Payable, payment_method_id: string) => ({
      regcode_owner: owner_regcode,
      regcode_client: client_regcode,
      amount: price,
      payment_method_id,
    }),
    via: post('/v2-hotels-transaction/pay-via-creditcard', {
      data: record({ id: text, actions: rows({ url: text }) }),
    }),
    keep: ({ data }, _, { transaction_no }): StartedPayment => ({ ...data, transaction_no }),
  }),

  /** Tells whether any of a booking's payments went through: an older page may still have been open. */
  CheckStatusPayment: request({
    types: types.CHECK_STATUS_PAYMENT,
    slot: 'CheckStatusPaymentResponse',
    startsFresh: true,
    resets: [types.CHECK_SATUS_PAYMENT],
    fields: (started: readonly string[]) => ({ started }),
    via: async ({ started }) => {
      const answers = await Promise.all(started.map((id) => checkPayment({ request_payment_id: id })));
      return { isPaid: answers.some(({ data }) => data.status === 'SUCCEEDED') };
    },
  }),

  ChangeStatus: request({
    types: types.TRANSACTION_CHANGE_STATUS,
    slot: 'ChangeStatusResponse',
    startsFresh: true,
    resets: [types.CHANGE_STATUS_ERROR],
    fields: (transaction_no: string) => ({ status: 'SUCCESS', transaction_no }),
    via: post('/v2-hotels-transaction/change-transaction-status', {}),
    keep: ({ message }, { transaction_no }): ConfirmedStay => ({ message, transaction_no }),
  }),
};

const FIELD_SEPARATOR = '|^@^|';
