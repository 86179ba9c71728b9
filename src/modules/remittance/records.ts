import type { InferOutput } from 'valibot';

import { amount, carried, id, maybe, record, text, type Answered, type Carried } from '../../api/answers';
import type { RegisteredId } from '../../flows/clients/idRequests';
import type { ForBoth } from '../../flows/clients/routes';
import type { payoutDetails, payoutIds } from './components/westernunion/westernPayout';

export const padalaRemittance = {
  /** its number */
  TN: id,
  sender: maybe(text),
  sender_id: carried,
  bene_id: carried,
  bene_name: maybe(text),
  bene_fname: carried,
  bene_mname: carried,
  bene_lname: carried,
  principal_amount: maybe(amount),
  payout_charge: maybe(text),
  Amount: amount,
};
/** A remittance through the network's own padala. */
export type Padala = Answered<typeof padalaRemittance>;

export const iRemittance = {
  ReferenceID: id,
  Address: maybe(text),
  Sender: maybe(text),
  /** the last name, a comma, the first name */
  Beneficiary: carried,
  Amount: amount,
};
/** A remittance through the partner iRemit. */
export type IRemittance = Answered<typeof iRemittance>;

export const tarvoAccount = record({
  fname: carried,
  mname: carried,
  lname: carried,
  email: carried,
  /** without the "0" in front */
  mobileno: carried,
  bdate: maybe(text),
  /** "M" for male */
  gender: maybe(text),
  address: maybe(text),
  country: maybe(text),
  country_of_birth: maybe(text),
  nationality: maybe(text),
  relation_to_sender: maybe(text),
});
export type TarvoAccount = Partial<InferOutput<typeof tarvoAccount>>;

/** What the agent enters about a transfer that somebody wants to collect. */
export type WesternUnionPayoutDetails = typeof payoutDetails.initial & { countrycode: Carried };

/** A request for a payout, as it grows from step to step. */
export interface DetailedPayout extends ForBoth {
  details: WesternUnionPayoutDetails;
}

export interface IdentifiedPayout extends DetailedPayout, Partial<typeof payoutIds.initial> {
  primaryId: RegisteredId;
}

export interface FiledPayout {
  sender: string;
  beneficiary: string;
  amount: string;
  number?: string;
}
