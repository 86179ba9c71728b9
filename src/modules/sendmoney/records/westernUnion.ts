import type { Carried } from '../../../api/answers';
import type { ForBoth } from '../../../flows/clients/routes';
import type { Amount } from '../../../money';

/** The sender's document, as the transfer names it. */
export interface SenderId {
  id: number | string;
  /** "2027-03-09" */
  expiry?: string;
  /** where it was issued, if the member was asked */
  country?: Carried;
}

/** What the partner must know of a sender. */
export const blankInformation = {
  city: '',
  province: '',
  postalCode: '',
  occupation: '',
  positionLevel: '',
  relationshipToBeneficiary: '',
  employer: '',
  sourceOfFund: '',
  /** of birth */
  country: '',
  nationality: '',
};

export type WesternAdditionalInformation = typeof blankInformation;

/** A transfer, as it grows from step to step. */
export interface IdentifiedOrder extends ForBoth {
  senderId: SenderId;
}

export interface InformedOrder extends IdentifiedOrder {
  information: WesternAdditionalInformation;
}

export interface WesternOrder extends InformedOrder {
  amount: string;
  /** the sender's */
  country: string;
  countrycode: Carried;
  transactionReason: string;
}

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
