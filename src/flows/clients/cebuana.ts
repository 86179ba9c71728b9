import {
  amount,
  carried,
  fee,
  id,
  maybe,
  record,
  rows,
  shown,
  text,
  words,
  type Answered,
} from '../../api/answers';
import { fullName } from '../../api/fullName';
import { manila } from '../../manila';
import type { ClientRecords } from './ClientChoice';

/** People and amounts as the partner Cebuana tells them. Birth dates come as date and time. */
const sender = {
  C_ID: maybe(id),
  C_FN: carried,
  C_MN: carried,
  C_LN: carried,
  /** the client number, by which clerks look a sender up */
  C_NO: words,
  C_BD: words,
};
export type CebuanaSender = Partial<Answered<typeof sender>>;

const beneficiary = { B_ID: maybe(id), B_FN: carried, B_MN: carried, B_LN: carried, B_BD: words };
export type CebuanaBeneficiary = Partial<Answered<typeof beneficiary>>;

const rates = {
  CUR_ID: carried,
  CUR_CODE: words,
  /** the principal amount */
  PA: amount,
  /** the charge */
  SF: fee,
};
export type CebuanaRates = Partial<Answered<typeof rates>>;

/** What a look-up by reference number finds. */
export const cebuanaRemittance = record({
  F: maybe(text),
  Sender: maybe(record(sender)),
  Beneficiary: maybe(record(beneficiary)),
  Rates: record(rates),
});

export interface CebuanaRemittance {
  F?: string;
  Sender?: CebuanaSender;
  Beneficiary?: CebuanaBeneficiary;
  Rates?: CebuanaRates;
}

/** A remittance that was found, with the number that it was looked up by. */
export interface FoundRemittance extends CebuanaRemittance {
  refNo: string;
}

// Nobody can be chosen who has no number.
export const cebuanaSenderRows = { C_DATA: rows({ ...sender, C_ID: id }) };
export const cebuanaBeneficiaryRows = { B_DATA: rows({ ...beneficiary, B_ID: id }) };

export const cebuanaSenders: ClientRecords<CebuanaSender, { data: Answered<typeof cebuanaSenderRows> }> = {
  clientsIn: ({ data }) => data.C_DATA,
  idOf: ({ C_ID }) => C_ID,
  rowOf: (sender) => ({ name: senderName(sender), aside: sender.C_NO, detail: dayOf(sender.C_BD) }),
};

export const cebuanaBeneficiaries: ClientRecords<
  CebuanaBeneficiary,
  { data: Answered<typeof cebuanaBeneficiaryRows> }
> = {
  clientsIn: ({ data }) => data.B_DATA,
  idOf: ({ B_ID }) => B_ID,
  rowOf: (beneficiary) => ({
    name: beneficiaryName(beneficiary),
    aside: shown(beneficiary.B_ID),
    detail: dayOf(beneficiary.B_BD),
  }),
};

export const senderName = ({ C_FN, C_LN }: CebuanaSender) => fullName(C_FN, C_LN);
export const beneficiaryName = ({ B_FN, B_LN }: CebuanaBeneficiary) => fullName(B_FN, B_LN);

/** "1990-03-05", the day of a birth date in any form. One that can't be read is no day at all. */
export function dayOf(moment = '') {
  const date = manila(moment);
  // Partners write a missing date with zeros.
  return date.isValid() && !/^0{3}|^0$|-00/.test(moment) ? date.format('YYYY-MM-DD') : '';
}
