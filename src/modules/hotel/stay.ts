import { dayText, manila } from '../../manila';
import { centavos, pesos, type Amount } from '../../money';
import { capacityOf, type HotelRoom, type Payable } from './records';

/** What a guest has searched for. */
export interface HotelSearchParams {
  session: string;
  regcode: string;
  property_location: string;
  /** adults and children */
  occupancy_count: number;
  checkIn: Date;
  checkOut: Date;
  adult: number;
  children: number;
  /** nights */
  totalDays: number;
}

/** The nights between two days, whatever the hour; a stay has at least one. */
export const nightsBetween = (checkIn: Date, checkOut: Date) =>
  Math.max(1, manila(checkOut).startOf('day').diff(manila(checkIn).startOf('day'), 'day'));

/** What a stay costs, wherever it is shown or paid: a night costs whole pesos. */
export const stayPrice = (
  rooms: readonly Pick<HotelRoom, 'room_price'>[],
  { totalDays }: HotelSearchParams,
) => totalDays * rooms.reduce((sum, { room_price }) => sum + wholePart(room_price), 0);

/** Tells a booked stay from others: where it is, and its days. */
export function stayName({ property_details, datetime_from, datetime_to }: Omit<Payable, 'transaction_no'>) {
  const days = [dayText(datetime_from), dayText(datetime_to)].filter(Boolean).join(' - ');
  return [property_details?.property_name, days].filter(Boolean).join('\n');
}

/** What a night costs, as its owner has set it, if at all. */
export const nightPrice = ({ room_price }: HotelRoom) => (room_price === undefined ? '' : pesos(room_price));

export const nightsText = ({ totalDays }: HotelSearchParams) => `Price for ${totalDays} night(s)`;

/** Whether a room can be offered to the whole party. */
export const fits = (room: HotelRoom, { occupancy_count }: HotelSearchParams) =>
  room.room_price !== undefined && capacityOf(room) >= occupancy_count;

const wholePart = (value: Amount) => Math.trunc(centavos(value) / 100) || 0;
