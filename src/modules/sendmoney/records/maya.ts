import { carried, id, words, type Answered } from '../../../api/answers';
import type { RegisteredId } from '../../../flows/clients/idRequests';
import type { Amount } from '../../../money';

/** Somebody whom the partner knows as a sender. */
export type SmartmoneySender = Answered<typeof sender>;
export const sender = {
  customerId: id,
  firstName: carried,
  middleName: carried,
  lastName: carried,
  mobileNumber: words,
  occupation: words,
  birthDate: carried,
};

export const beneficiary = { beneficiaryId: id, firstName: words, lastName: words };
export type SmartmoneyBeneficiary = Answered<typeof beneficiary>;

export interface MayaOrder {
  sender: SmartmoneySender;
  beneficiary: SmartmoneyBeneficiary;
  idTypeSelected: RegisteredId;
  smartmoneynumber: string;
  amount: string;
}

export interface MayaQuote extends MayaOrder {
  charge: Amount;
}
