import { number, pipe, string, transform, unknown, optional, fallback } from 'valibot';

import { fullName } from '../../fullName';
import type { Position } from '../../platform/position';
import { amount, id, maybe, record, rows, text, type Answered } from '../../api/answers';

const count = pipe(amount, transform(Number));

export const room = {
  id,
  property_id: id,
  room_name: maybe(text),
  /** of a night */
  room_price: maybe(amount),
  /** how many guests it takes */
  room_quantity: maybe(amount),
  room_image: maybe(text),
  status: maybe(count),
  rating: maybe(count),
  room_rating: maybe(count),
  service_fee: optional(unknown()),
  inclusion: optional(unknown()),
};
export type HotelRoom = Answered<typeof room>;

export const roomStatus = { Available: 1, Unavailable: 0, Occupied: 2 };

export const property = {
  id,
  property_type: maybe(text),
  property_name: maybe(text),
  property_location: maybe(text),
  property_landmark: maybe(text),
  property_image: maybe(text),
  latitude: maybe(amount),
  longitude: maybe(amount),
  regcode_owner: maybe(text),
  owner: maybe(
    record({ regcode: text, firstName: maybe(text), middleName: maybe(text), lastName: maybe(text) }),
  ),
  /** A list of properties may tell no more of them. */
  rooms: rows({ status: room.status }),
};
export type HotelProperty = Answered<typeof property>;

export const ownerOf = ({ owner }: HotelProperty) =>
  fullName(owner?.firstName, owner?.middleName, owner?.lastName);

/** Not every owner has told where on the map it lies. */
export function positionOf({ latitude, longitude }: HotelProperty): Position | undefined {
  if (latitude === undefined || longitude === undefined) return undefined;
  return { latitude: Number(latitude), longitude: Number(longitude) };
}

export const review = {
  review_title: maybe(text),
  review_description: maybe(text),
  review_stars: maybe(amount),
  client_regcode: maybe(text),
};
export type HotelReview = Answered<typeof review>;

export const dashboard = record({
  views: maybe(count),
  inqueries: maybe(count),
  availableRoomsCount: maybe(count),
  reviews: maybe(record({ count: maybe(count), rows: rows(review) })),
  completed: maybe(record({ count: maybe(count) })),
  properties: maybe(record({ count: maybe(count), rows: rows(property) })),
});

/** A booked stay. */
export const transaction = {
  transaction_no: text,
  status: maybe(text),
  property_details: maybe(record({ property_name: maybe(text) })),
  adult: maybe(count),
  children: maybe(count),
  price: amount,
  datetime_from: maybe(text),
  datetime_to: maybe(text),
  special_instruction: maybe(text),
  owner_regcode: text,
  client_regcode: text,
};
export type HotelTransaction = Answered<typeof transaction>;

/** Such a booking waits for its payment. */
export const isPending = ({ status }: HotelTransaction) => status === 'PENDING';

/** What a guest and an owner write to each other about a property. */
export const chatMessage = {
  id: maybe(text),
  sender_name: maybe(text),
  sender_regcode: text,
  receiver_name: maybe(text),
  receiver_regcode: text,
  property_id: id,
  property_name: maybe(text),
  /** when it was sent, as a conversation shows it */
  date_sent: maybe(text),
  /** the same, in milliseconds */
  time: number(),
  message: fallback(string(), ''),
  /** the writer's code again: readers tell by it whose message it is */
  position: maybe(text),
  /** "seen", where another app marks what was read */
  seen: maybe(text),
};

export type ReadMessage = Answered<typeof chatMessage>;

/** A message with all that is written of it. */
export interface HotelChatMessage extends ReadMessage {
  sent_time: string;
  flag: number;
}
