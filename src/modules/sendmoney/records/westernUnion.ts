import type { Carried } from '../../../api/answers';
import type { ForBoth } from '../../../flows/clients/routes';
import type { Amount } from '../../../money';
import type { senderInformation, transferDetails } from '../components/westernunion/westernOrder';

/** The sender's document, as the transfer names it. */
export interface SenderId {
  id: number | string;
  /** "2027-03-09" */
  expiry?: string;
  /** where it was issued, if the member was asked */
  country?: Carried;
}

export type WesternAdditionalInformation = typeof senderInformation.initial;

/** A transfer, as it grows from step to step. */
export interface IdentifiedOrder extends ForBoth {
  senderId: SenderId;
}

export interface InformedOrder extends IdentifiedOrder {
  information: WesternAdditionalInformation;
}

export type WesternOrder = InformedOrder & typeof transferDetails.initial & { countrycode: Carried };

export interface PricedWesternOrder extends WesternOrder {
  charge: Amount;
  total: number;
}

/** What the last page tells of a transfer that the partner has taken on. */
export interface SentThroughWestern {
  message?: string;
  number?: string;
  sender: string;
  beneficiary: string;
  total: number;
}
