import { randomUUID } from 'node:crypto';

import { type Call, checkTransactionPassword } from '../calls';
import { findProperty, findRoom, priceOf, roomStatus } from '../hotels';
import { toCentavos } from '../money';
import { json } from '../http';
import { page } from '../page';
import { Refusal } from '../Refusal';
import { forMember, ok, open } from '../rest';
import type { Service } from '../Service';
import { type Member, type World, perWorld } from '../World';

interface CardPayment {
  guest: Member;
  amount: number;
  status: 'PENDING' | 'SUCCEEDED' | 'FAILED';
  /** Banks take their time: until then, it counts as pending. */
  toldFrom?: number;
  /** It has confirmed a booking, and can't confirm another one. */
  isSpent?: boolean;
}

const known = perWorld(() => ({
  bookings: demoBookings.map((booking) => ({ ...booking })),
  cards: new Map<string, { holder: Member; needsPage: boolean }>(),
  payments: new Map<string, CardPayment>(),
}));

const demoBookings = [
  {
    transaction_no: 'SOLVANOVLM10027441234567890',
    client_regcode: 'VLM1002744',
    owner_regcode: 'VLM40716',
    property_details: { property_name: 'Casa Bughaw' },
    adult: '2',
    children: '0',
    price: '4998.00',
    datetime_from: '2026-03-05',
    datetime_to: '2026-03-07',
    special_instruction: 'A late arrival, please',
    status: 'SUCCESS',
  },
];

const bookingFields = [
  'actionId',
  'dev_id',
  'ip_address',
  'client_regcode',
  'property_id',
  'room_id',
  'owner_regcode',
  'client_email',
  'client_mobile',
  'special_instruction',
  'date_booked',
  'price',
  'datetime_from',
  'datetime_to',
  'adult',
  'children',
  'transpass',
  'transaction_no',
] as const;

const cardFields = [
  'card_number',
  'expiry_month',
  'expiry_year',
  'cvv',
  'cardholder_name',
  'regcode_owner',
  'regcode_client',
  'price',
] as const;

/** Stays, and the card payments that confirm them. */
export const hotelBookings: Service = {
  routes: {
    'POST /v2-hotels-transaction/get_transaction_historyv2': forMember(['regcode'], ({ world, member }) => {
      const own = known(world).bookings.filter(({ client_regcode }) => client_regcode === member.regcode);
      // It writes nothing for an empty list.
      return json(own.length > 0 ? { data: own } : null);
    }),

    'POST /v2-hotels-transaction/book_hotel': forMember(bookingFields, ({ world, member, fields }) => {
      const { transaction_no, owner_regcode, price, datetime_from, datetime_to } = fields;
      checkTransactionPassword(member, fields.transpass);
      const property = findProperty(world, fields.property_id);
      const rooms = fields.room_id.split('|^@^|').map((id) => findRoom(world, id));
      const areFree = rooms.every(
        ({ status, property_id }) => status === roomStatus.available && property_id === property.id,
      );
      if (!areFree) throw new Refusal('This room is not available');
      const nights = (Date.parse(datetime_to) - Date.parse(datetime_from)) / 86_400_000;
      if (!(nights >= 0)) throw new Refusal('Invalid dates');
      if (toCentavos(price) !== 100 * priceOf(rooms, nights || 1)) throw new Refusal('Invalid price');
      const { bookings } = known(world);
      if (bookings.some((each) => each.transaction_no === transaction_no))
        throw new Refusal('Already booked');
      bookings.push({
        transaction_no,
        client_regcode: member.regcode,
        owner_regcode,
        property_details: { property_name: property.property_name },
        adult: fields.adult,
        children: fields.children,
        price,
        datetime_from,
        datetime_to,
        special_instruction: fields.special_instruction,
        status: 'PENDING',
      });
      return { message: 'Success' };
    }),

    'POST /v2-hotels-transaction/create-creditcard-info': forMember(
      cardFields,
      ({ world, member, fields: { card_number, expiry_month } }) => {
        if (card_number.length < 12) throw new Refusal('Invalid card number');
        if (!(Number(expiry_month) >= 1 && Number(expiry_month) <= 12))
          throw new Refusal('Invalid expiry date');
        const id = `pm-${randomUUID()}`;
        known(world).cards.set(id, { holder: member, needsPage: !card_number.startsWith('5') });
        return ok({ id });
      },
    ),

    'POST /v2-hotels-transaction/pay-via-creditcard': forMember(
      ['regcode_owner', 'regcode_client', 'amount', 'payment_method_id'],
      ({ world, member, address, fields }) => {
        const { cards, payments } = known(world);
        const card = cards.get(fields.payment_method_id);
        if (card?.holder !== member) throw new Refusal('Invalid payment method');
        const id = `pr-${randomUUID()}-${randomUUID()}`;
        const started: CardPayment = { guest: member, amount: toCentavos(fields.amount), status: 'PENDING' };
        payments.set(id, started);
        if (!card.needsPage) end(world, id, started, 'SUCCEEDED');
        return ok({ id, actions: card.needsPage ? [{ url: `${address}/card-payment/${id}` }] : [] });
      },
    ),

    'POST /v2-hotels-transaction/check-request-payment-creditcard': forMember(
      ['request_payment_id'],
      (call) => {
        const { status, toldFrom = 0 } = payment(call, call.fields.request_payment_id);
        return ok({ status: Date.now() < toldFrom ? 'PENDING' : status });
      },
    ),

    'POST /v2-hotels-transaction/change-transaction-status': forMember(
      ['status', 'transaction_no'],
      ({ world, member, fields: { status, transaction_no } }) => {
        const { bookings, payments } = known(world);
        const booking = bookings.find((each) => each.transaction_no === transaction_no);
        if (booking?.client_regcode !== member.regcode) throw new Refusal('Booking not found', 404);
        if (status !== 'SUCCESS') throw new Refusal('Invalid status');
        const proof = [...payments.values()].find(
          ({ guest, amount, status: paid, isSpent }) =>
            guest === member && amount === toCentavos(booking.price) && paid === 'SUCCEEDED' && !isSpent,
        );
        if (booking.status === 'PENDING') {
          if (!proof) throw new Refusal('This booking is not paid');
          proof.isSpent = true;
          booking.status = 'SUCCESS';
        }
        return { message: 'Your stay is confirmed.' };
      },
    ),

    // The card company's own page, on which the holder answers for the payment.
    'GET /card-payment/:id': open(['id'], (call) => {
      const total = `PHP ${(payment(call, call.fields.id).amount / 100).toFixed(2)}`;
      const answers = ['Authorise', 'Refuse'].map(
        (answer) => `<button name="answer" value="${answer}">${answer}</button>`,
      );
      return page('Card payment', `<p>${total}</p><form method="post">${answers.join('<p></p>')}</form>`);
    }),
    'POST /card-payment/:id': open(['id', 'answer'], (call) => {
      const asked = payment(call, call.fields.id);
      if (asked.status !== 'PENDING') throw new Refusal('This payment has ended');
      const isPaid = call.fields.answer === 'Authorise';
      end(call.world, call.fields.id, asked, isPaid ? 'SUCCEEDED' : 'FAILED');
      return page(isPaid ? 'Payment authorised' : 'Payment refused', '<p>Please go back to Solvano.</p>');
    }),
  },
};

/** How many stays in a member's lodgings have been paid for. */
export const completedStays = (world: World, owner: string) =>
  known(world).bookings.filter(({ owner_regcode, status }) => owner_regcode === owner && status === 'SUCCESS')
    .length;

function end(world: World, trackingNumber: string, asked: CardPayment, status: 'SUCCEEDED' | 'FAILED') {
  asked.status = status;
  asked.toldFrom = Date.now() + 2000;
  if (status === 'FAILED') return;
  world.countMove(asked.guest, { trackingNumber, transType: 'HOTEL BOOKING', amount: asked.amount });
}

function payment({ world }: Pick<Call, 'world'>, id: string): CardPayment {
  const found = known(world).payments.get(id);
  if (!found) throw new Refusal('Payment not found', 404);
  return found;
}
