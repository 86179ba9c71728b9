import { signer } from '../../../api/signature';
import { id, record, rows, text, type Carried, type Id } from '../../../api/answers';
import type { RequestError } from '../../../api/RequestError';
import { post } from '../../../api/transports';
import { dayText, manila } from '../../../manila';
import { holdAlert } from '../../../platform/alert';
import { deviceId, ipAddress } from '../../../platform/device';
import type { Found } from '../../../store/deeds';
import { request } from '../../../store/request';
import { saying, type Unclear } from '../../../store/sayings';
import {
  cardPayment,
  heldNumbers,
  isSettled,
  listStays,
  stateOf,
  type KnownPayment,
  type PaymentState,
} from '../payments';
import type { HotelProperty, HotelRoom, Payable } from '../records';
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
  email: Carried;
  mobile: Carried;
}

/** A card as its holder types it. It travels once, and is kept nowhere. */
export interface Card {
  card_number: string;
  expiry_month: string;
  expiry_year: string;
  cvv: string;
  cardholder_name: string;
}

export interface ConfirmedStay {
  message?: string;
}

const inHistory = { label: 'Transaction History', route: to('History') };

const booked: Unclear = {
  message: 'Your stay was booked. To pay for it, open it in the history.',
  look: inHistory,
};

const begun: Unclear = {
  message:
    'Your card payment has begun. To finish it, open your stay in the history. Its card may still be charged.',
  look: inHistory,
};

const charged: Unclear = {
  message:
    'Your card payment went through, but we could not confirm your stay yet. ' +
    'Please open it again in your transaction history.',
  look: inHistory,
};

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
      owner_regcode: property.regcode_owner,
      client_email: guest.email,
      client_mobile: guest.mobile,
      special_instruction,
      date_booked: manila().format('YYYY-MM-DD hh:mm A'),
      price: stayPrice(rooms, search).toFixed(2).padStart(6, '0'),
      datetime_from: day(search.checkIn),
      datetime_to: day(search.checkOut),
      adult: search.adult,
      children: search.children,
      transpass,
      transaction_no: `SOLVANO${guest.regcode}${Math.floor(Math.random() * 8888888888 + 1111111111)}`,
    }),
    via: post('/v2-hotels-transaction/book_hotel', {}),
    deed: ({ property, rooms, search: { checkIn, checkOut } }) => ({
      service: property.property_name,
      whom: rooms.map(({ room_name }) => room_name).join(', '),
      sum: `${dayText(day(checkIn))} - ${dayText(day(checkOut))}`,
      what: ['Stay', day(checkIn), day(checkOut)],
      keys: rooms.map(({ id }) => [property.id, id]),
    }),
    keep: (_, { transaction_no, ...booked }, { property: { property_name } }) => {
      const { price, owner_regcode, client_regcode, datetime_from, datetime_to } = booked;
      return {
        tracNo: transaction_no,
        params: {
          price,
          owner_regcode,
          client_regcode,
          property_details: { property_name },
          datetime_from,
          datetime_to,
        },
      };
    },
    done: ({ tracNo, params }, [, { name }]) =>
      to('CreditCard', { tracNo, params: { ...params, client_name: name } }),
    unseen: booked,
    unclear: {
      message:
        'We could not confirm whether your stay was booked. ' +
        'Please look at your transaction history before you book it again.',
      look: inHistory,
    },
  }),

  TransactionHistory: request({
    types: types.TRANSACTION_HISTORY,
    slot: 'TransactionHistoryResponse',
    startsFresh: true,
    fields: () => ({ regcode: signer().regcode }),
    via: listStays,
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
    via: post('/v2-hotels-transaction/create-creditcard-info', { data: record({ id }) }),
  }),

  CreateCreditCardPayment: request({
    types: types.CREDIT_CARD_PAYMENT,
    slot: 'CreateCreditCardPaymentResponse',
    startsFresh: true,
    resets: [types.RESET_CREDIT_CARD_PAYMENT],
    fields: async (
      booking: Payable,
      payment_method_id: Id,
      payments: () => readonly KnownPayment[],
      isWarned: boolean,
    ) => {
      // While its guest typed, or was asked, it may have been paid on another phone, or on an older payment's page.
      const found = await stateOf(booking, payments).catch((error) => {
        if (!isWarned) throw error;
      });
      if (found && isSettled(found.state)) throw settled(found.state);
      if (found?.state === 'unknown' && !isWarned) throw unsettled;
      return {
        regcode_owner: booking.owner_regcode,
        regcode_client: booking.client_regcode,
        amount: booking.price,
        payment_method_id,
      };
    },
    via: post('/v2-hotels-transaction/pay-via-creditcard', {
      data: record({ id, actions: rows({ url: text }) }),
    }),
    keep: ({ data }, _, { transaction_no }) => ({
      transaction_no,
      id: data.id,
      page: data.actions[0]?.url,
      begun: Date.now(),
    }),
    deed: (booking) => cardPayment(booking),
    waits: { under: ({ id }) => id, words: () => begun },
    isFollowed: true,
    // Where its page has gone, a notice says how it stands.
    done: () => {},
    unclear: {
      message:
        'We could not confirm whether your card payment has begun. ' +
        'Please make sure that your card was not charged before you pay again.',
    },
  }),

  CheckStatusPayment: request({
    types: types.CHECK_STATUS_PAYMENT,
    slot: 'CheckStatusPaymentResponse',
    startsFresh: true,
    resets: [types.CHECK_SATUS_PAYMENT],
    fields: (booking: Payable, payments: () => readonly KnownPayment[]) => ({ booking, payments }),
    via: ({ booking, payments }) => stateOf(booking, payments),
    tellsOf({ state, id, refused }, [booking]) {
      if (state === 'paid')
        return [{ deed: cardPayment(booking, id), is: 'waits', message: saying(charged) }];
      const held = heldNumbers(booking);
      const isEnded = state === 'confirmed' || state === 'closed';
      return over(isEnded ? held : held.filter((number) => refused?.includes(number)));
    },
  }),

  ChangeStatus: request({
    types: types.TRANSACTION_CHANGE_STATUS,
    slot: 'ChangeStatusResponse',
    startsFresh: true,
    resets: [types.CHANGE_STATUS_ERROR],
    fields: ({ transaction_no }: Payable, _paid: Id) => ({ status: 'SUCCESS', transaction_no }),
    via: post('/v2-hotels-transaction/change-transaction-status', {}),
    keep: ({ message }): ConfirmedStay => ({ message }),
    // The payment waits for it, as a send does for its code.
    deed: cardPayment,
    tellsOf: (_, [booking, paid]) => over([paid, ...heldNumbers(booking)]),
    canRepeat: true,
    done: ({ message = '' }) => holdAlert('Information', `Successfully Confirmed Booking!\n${message}`),
    unseen: { message: 'Successfully Confirmed Booking!', look: inHistory },
    unclear: charged,
  }),
};

const day = (date: Date) => manila(date).format('YYYY-MM-DD');

const settled = (data: PaymentState['state']): RequestError => ({
  message:
    'Nothing was charged, since this stay is paid, is being paid, or was called off. Please open it in the history.',
  data,
});

const unsettled: RequestError = {
  message: 'Nothing was charged, since we could not find out whether this stay is paid already.',
  kind: 'unanswered',
};

/** Nobody needs to hear of these payments any more. */
const over = (numbers: readonly Id[]) =>
  numbers.map((releases): Found => ({ deed: { service: 'Card Payment', releases }, is: 'off' }));

const FIELD_SEPARATOR = '|^@^|';
