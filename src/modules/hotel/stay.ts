import { shown } from '../../api/answers';
import { dayText, manila } from '../../manila';
import { pesos } from '../../money';
import { capacityOf, wholePart, type HotelRoom, type Payable } from './records';

/** What a guest has searched for. */
export interface HotelSearchParams {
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
) => totalDays * rooms.reduce((sum, { room_price }) => sum + (wholePart(room_price) || 0), 0);

/** Tells a booked stay from others: where it is, and its days. */
export function stayName({ property_details, datetime_from, datetime_to }: Omit<Payable, 'transaction_no'>) {
  const days = [dayText(datetime_from), dayText(datetime_to)].filter(Boolean).join(' - ');
  return [property_details?.property_name, days].filter(Boolean).join('\n');
}

/** What a night costs, as its owner has set it, if at all. */
export const nightPrice = ({ room_price }: HotelRoom) => shown(room_price) && pesos(shown(room_price));

export const nightsText = ({ totalDays }: HotelSearchParams) => `Price for ${totalDays} night(s)`;

/** Whether a room can be offered to the whole party. */
export const fits = (room: HotelRoom, { occupancy_count }: HotelSearchParams) =>
  Number.isFinite(wholePart(room.room_price)) && capacityOf(room) >= occupancy_count;
