import type { Plain } from '../../navigation/routes';
import { within } from '../../navigation/within';
import type { HotelConversation } from './conversations';
import type { HotelTransaction } from './records';

/** What the card payment that follows a booking knows of it. */
export interface BookingPaymentParams {
  /** the booking's transaction number */
  tracNo: string;
  params: Pick<HotelTransaction, 'price' | 'owner_regcode' | 'client_regcode'> & { client_name: string };
}

export interface HotelRoutes {
  Hotel: Plain;
  Chats: { active: HotelConversation };
  History: Plain;
  CreditCard: BookingPaymentParams;
  HistoryCreditCard: { item: HotelTransaction };
}

export const { to, navigate } = within('HotelsNavigator');
