import { signer } from '../../../api/signature';
import type { InferOutput } from 'valibot';

import { id, maybe, record, rows, text, type Carried, type Id } from '../../../api/answers';
import { isSessionLost, networkFailure, toRequestError, type RequestError } from '../../../api/RequestError';
import { post, postForList } from '../../../api/transports';
import { dayText, manila } from '../../../manila';
import { pesos } from '../../../money';
import { holdAlert } from '../../../platform/alert';
import { deviceId, ipAddress } from '../../../platform/device';
import type { DeedName } from '../../../store/deedName';
import type { Found } from '../../../store/deeds';
import { request } from '../../../store/request';
import type { Unclear } from '../../../store/sayings';
import {
  isPending,
  transaction,
  type HotelProperty,
  type HotelRoom,
  type HotelTransaction,
  type Payable,
} from '../records';
import { navigate, to } from '../routes';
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

/** A card payment that was begun for a booking. */
export type StartedPayment = InferOutput<typeof startedPayment>;
export const startedPayment = record({
  id,
  /** on which the guest authorises it; some cards need none */
  page: maybe(text),
});

export interface ConfirmedStay {
  message?: string;
}

/** Of one that was begun in another tab, nobody here knows whether it has a page. */
export type KnownPayment = StartedPayment & { isElsewhere?: boolean };

/** How a booking stands with its payments: a paid one isn't confirmed yet, and a closed one was called off. */
export interface PaymentState {
  state: 'confirmed' | 'paid' | 'closed' | 'waiting' | 'processing' | 'unknown' | 'refused' | 'unpaid';
  /** of the one that waits, even if nobody can tell whether another phone has paid */
  page?: string;
}

const inHistory = { label: 'Transaction History', route: to('History') };

const listStays = postForList('/v2-hotels-transaction/get_transaction_historyv2', transaction);

const checkPayment = post('/v2-hotels-transaction/check-request-payment-creditcard', {
  data: record({ status: text }),
});

const booked: Unclear = {
  message: 'Your stay was booked. To pay for it, open it in the history.',
  look: inHistory,
};

const begun: Unclear = {
  message: 'Your card payment has begun. To finish it, open your stay in the history.',
  look: inHistory,
};

export const cardPayment = ({ transaction_no, price }: Payable): DeedName => ({
  service: 'Card Payment',
  whom: String(transaction_no),
  sum: pesos(price),
});

/** Nothing waits any more under these payments' numbers. */
const over = (payments: readonly StartedPayment[]) =>
  payments.map(({ id }): Found => ({ deed: { service: 'Card Payment', releases: id }, is: 'off' }));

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
      started: () => readonly KnownPayment[],
      isWarned: boolean,
    ) => {
      // While its guest typed, or was asked, it may have been paid on another phone, or on an older payment's page. On a slow
      // line, one more payment may have begun before that is told.
      let asked, found;
      do {
        asked = started();
        found = await stateOf(booking, asked).catch((error) => {
          if (!isWarned) throw error;
        });
      } while (started().length > asked.length);
      if (isSettled(found?.state)) throw settled(found.state);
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
    }),
    deed: cardPayment,
    waits: { under: ({ id }) => id, words: () => begun },
    isFollowed: true,
    done: () =>
      holdAlert('Booking Payment', begun.message, [
        { text: inHistory.label, onPress: () => navigate('History') },
        { text: 'Close' },
      ]),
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
    fields: (booking: Payable, started: readonly KnownPayment[]) => ({ booking, started }),
    via: ({ booking, started }) => stateOf(booking, started),
    tellsOf: ({ state }, [, started]) =>
      ['confirmed', 'closed', 'refused'].includes(state) ? over(started) : [],
    unclear: begun,
  }),

  ChangeStatus: request({
    types: types.TRANSACTION_CHANGE_STATUS,
    slot: 'ChangeStatusResponse',
    startsFresh: true,
    resets: [types.CHANGE_STATUS_ERROR],
    fields: (transaction_no: Id, _payments: readonly StartedPayment[]) => ({
      status: 'SUCCESS',
      transaction_no,
    }),
    via: post('/v2-hotels-transaction/change-transaction-status', {}),
    keep: ({ message }): ConfirmedStay => ({ message }),
    tellsOf: (_, [, payments]) => over(payments),
    deed: (transaction_no) => ({ service: 'Booking Confirmation', whom: String(transaction_no) }),
    canRepeat: true,
    done: ({ message = '' }) => holdAlert('Information', `Successfully Confirmed Booking!\n${message}`),
    unclear: {
      message:
        'Your card payment went through, but we could not confirm your stay yet. ' +
        'Please open it again in your transaction history.',
      look: inHistory,
    },
  }),
};

const day = (date: Date) => manila(date).format('YYYY-MM-DD');

/** Whoever pays now would pay twice, or for nothing. */
export const isSettled = (state: unknown) =>
  state === 'confirmed' || state === 'paid' || state === 'closed' || state === 'processing';

const settled = (data: PaymentState['state']): RequestError => ({
  message:
    'Nothing was charged, since this stay is paid, is being paid, or was called off. Please open it in the history.',
  data,
});

const unsettled: RequestError = {
  message: 'Nothing was charged, since we could not find out whether this stay is paid already.',
  kind: 'unanswered',
};

/** The network knows what was paid on other phones, the bank what was authorised since. */
async function stateOf(booking: Payable, started: readonly KnownPayment[]): Promise<PaymentState> {
  const failures: RequestError[] = [];
  const unknown = (caught: unknown): PaymentState => {
    const failure = toRequestError(caught);
    // An answer that tells nothing will tell no more later: it is the guest who has to find out.
    if (caught === networkFailure || isSessionLost(failure)) failures.push(failure);
    return { state: 'unknown' };
  };
  const listed = listStays({ regcode: signer().regcode }, false).then(({ data }) => listedIn(data, booking));
  const answers = [listed, ...started.map(askBank)].map((answer) => answer.catch(unknown));
  const states = await Promise.all(answers);
  const of = (wanted: PaymentState['state']) => states.find(({ state }) => state === wanted);
  // One paid is enough, whatever became of the others: an older page may still have been open.
  const end = of('confirmed') ?? of('paid') ?? of('closed') ?? of('processing');
  if (end) return end;
  if (failures[0]) throw failures[0];
  // It was begun by a guest who knew that nobody can tell what became of the last one.
  const newest = states.at(-1);
  if (newest?.state === 'waiting')
    return states[0]?.state === 'unknown' ? { ...newest, state: 'unknown' } : newest;
  return of('unknown') ?? of('waiting') ?? of('refused') ?? { state: 'unpaid' };
}

/** A stay that the history doesn't list may still be paid. */
export function listedIn(stays: readonly HotelTransaction[], { transaction_no }: Payable): PaymentState {
  const stay = stays.find((each) => String(each.transaction_no) === String(transaction_no));
  if (!stay?.status || isPending(stay)) return { state: 'unpaid' };
  return { state: stay.status === 'SUCCESS' ? 'confirmed' : 'closed' };
}

async function askBank({ id, page, isElsewhere }: KnownPayment): Promise<PaymentState> {
  const { status } = (await checkPayment({ request_payment_id: id }, false)).data;
  if (status === 'SUCCEEDED') return { state: 'paid' };
  if (/FAIL|CANCEL|EXPIRE|DECLINE|REFUSE|REJECT|VOID/i.test(status)) return { state: 'refused' };
  if (page) return { state: 'waiting', page };
  // Another tab may know a page on which it waits.
  return { state: !isElsewhere && /PENDING|PROCESSING/i.test(status) ? 'processing' : 'unknown' };
}

const FIELD_SEPARATOR = '|^@^|';
