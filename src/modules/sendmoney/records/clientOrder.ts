import type { ForBoth } from '../../../flows/clients/routes';
import type { Amount } from '../../../money';
import type { padalaOrder } from '../components/clientsend/padalaOrder';

/** What a member sends for one client to another. */
export interface ClientOrder extends ForBoth {
  amount: string;
}

/** What the server charges for it. */
export interface Price {
  /** as the server writes them */
  charge: Amount;
  commission: Amount;
  total: Amount;
}

/** What was asked for, but for the ID, of which only the counter takes note. */
export interface PadalaOrder
  extends ForBoth, Omit<typeof padalaOrder.initial, 'idType' | 'idNumber' | 'transpass'> {}

export interface PricedPadala extends PadalaOrder, Price {}

/** What a receipt tells of a send. */
export interface SentForClient {
  sender: string;
  beneficiary: string;
  /** where it went, if not to the beneficiary's hands */
  account?: string;
  total: Amount;
  number?: string;
}
