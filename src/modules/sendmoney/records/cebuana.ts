import { id, text, type Answered, type Id } from '../../../api/answers';
import type { CebuanaBeneficiary, CebuanaSender } from '../../../flows/clients/cebuana';
import type { Amount } from '../../../money';

export const currency = { CUR_ID: id, CUR_DESC: text };
export type CebuanaCurrency = Answered<typeof currency>;

export interface CebuanaClients {
  sender: CebuanaSender;
  beneficiary: CebuanaBeneficiary;
}

/** What a member sends for one of Cebuana's clients to another. */
export interface CebuanaOrder extends CebuanaClients {
  amount: string;
  currency: CebuanaCurrency;
}

export interface PricedCebuana extends CebuanaOrder {
  /** as the server writes it */
  charge: Amount;
  total: Amount;
}

/** A send that the server took, be it on its way or held until its code is given. */
export interface SentCebuana {
  order: PricedCebuana;
  message: string;
  /** by which it is picked up, cancelled and refunded */
  reference?: string;
  /** by which a held one is released */
  trackno?: Id;
}
