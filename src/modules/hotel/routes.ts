import type { Plain } from '../../navigation/routes';
import { within } from '../../navigation/within';
import type { HotelConversation } from './conversations';
import type { Payable } from './records';

/** What the card payment that follows a booking knows of it. */
export interface BookingPaymentParams {
  /** the booking's transaction number */
  tracNo: string;
  params: Omit<Payable, 'transaction_no'> & { client_name: string };
}

export interface HotelRoutes {
  Hotel: {
    /** Where it opens, if not at its services: Back leads out again from there. */
    step?: 'ownProperties';
  };
  Chats: { active: HotelConversation };
  History: Plain;
  CreditCard: BookingPaymentParams;
  HistoryCreditCard: { item: Payable };
}

export const { to, navigate } = within('HotelsNavigator');
