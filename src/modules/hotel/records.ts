import { fallback, number, string } from 'valibot';

import {
  amount,
  carried,
  count,
  id,
  maybe,
  record,
  rows,
  shown,
  text,
  words,
  type Answered,
  type Carried,
  type Id,
} from '../../api/answers';
import { fullName } from '../../api/fullName';
import type { Position } from '../../platform/position';

export const room = {
  id,
  room_name: words,
  /** of a night, such as 1500 or "1,500/night" */
  room_price: carried,
  /** how many guests it takes, such as 2 or "2 pax" */
  room_quantity: carried,
  room_image: words,
  status: count,
  rating: count,
  room_rating: count,
  service_fee: carried,
  inclusion: carried,
};
export type HotelRoom = Answered<typeof room>;

/** The whole number with which a price or a capacity begins, if it does. */
export const wholePart = (said: Carried) => Number.parseInt(shown(said).replace(/PHP|,/g, ''), 10);

export const capacityOf = ({ room_quantity }: HotelRoom) => wholePart(room_quantity) || 0;

export const roomStatus = { Available: 1, Unavailable: 0, Occupied: 2 };

export const property = {
  id,
  property_type: words,
  property_name: words,
  property_location: words,
  property_landmark: words,
  property_image: words,
  latitude: maybe(amount),
  longitude: maybe(amount),
  regcode_owner: carried,
  owner: maybe(
    record({ regcode: maybe(text), firstName: maybe(text), middleName: maybe(text), lastName: maybe(text) }),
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

/** An owner who offers nothing yet may have none. */
export const dashboard = maybe(
  record({
    views: count,
    inqueries: count,
    availableRoomsCount: count,
    reviews: maybe(record({ count, rows: rows(review) })),
    completed: maybe(record({ count })),
    properties: maybe(record({ count, rows: rows(property) })),
    /** why there are no reviews */
    error: maybe(record({ message: maybe(text) })),
  }),
);

/** A booked stay. */
export const transaction = {
  transaction_no: id,
  status: maybe(text),
  property_details: maybe(record({ property_name: maybe(text) })),
  adult: count,
  children: count,
  price: maybe(amount),
  datetime_from: maybe(text),
  datetime_to: maybe(text),
  special_instruction: maybe(text),
  owner_regcode: carried,
  client_regcode: carried,
};
export type HotelTransaction = Answered<typeof transaction>;

/** Such a booking waits for its payment. */
export const isPending = ({ status }: HotelTransaction) => status === 'PENDING';

/** What a card payment needs of its booking, and what tells its guest which one it is. */
export interface Payable extends Pick<
  HotelTransaction,
  'property_details' | 'datetime_from' | 'datetime_to'
> {
  transaction_no: Id;
  price: string | number;
  owner_regcode?: Carried;
  client_regcode?: Carried;
}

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
  id: string;
  sent_time: string;
  flag: number;
}
