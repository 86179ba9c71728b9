import { carried, id, text, words, type Answered } from '../../../api/answers';

export const activeBank = { BANK_ID: id, BANK_DESCRIPTION: id, group: words };
export type ActiveBank = Answered<typeof activeBank>;

export const senderBankId = { description: text, secbank_code: carried, number: carried, idtype: carried };
/** An ID of the sender's, as the banks know it. */
export type SenderBankId = Answered<typeof senderBankId>;

/** What banks of the group "DIGIBANKER" ask a sender besides. */
export interface SenderDetails {
  birthplace: string;
  nationality: string;
  work: string;
  sourceOfFund: string;
}

export interface SenderIdentity extends SenderDetails {
  /** the country's code */
  country: string;
  id: SenderBankId;
}
