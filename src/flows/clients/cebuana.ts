import type { ServerActionReply } from '../../api/Request';
import type { Amount } from '../../money';
import type { ClientRecords } from './ClientChoice';

/** People and amounts as the partner Cebuana tells them. Birth dates come as date and time. */
export interface CebuanaSender {
  C_ID?: number | string;
  C_FN?: string;
  C_MN?: string;
  C_LN?: string;
  /** the client number, by which clerks look a sender up */
  C_NO?: string;
  C_BD?: string;
}

export interface CebuanaBeneficiary {
  B_ID?: number | string;
  B_FN?: string;
  B_MN?: string;
  B_LN?: string;
  B_BD?: string;
}

export interface CebuanaRates {
  CUR_ID?: number | string;
  CUR_CODE?: string;
  /** the principal amount */
  PA?: Amount;
  /** the charge */
  SF?: Amount;
}

/** What a look-up by reference number finds. */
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

export const cebuanaSenders: ClientRecords<CebuanaSender, ServerActionReply<{ C_DATA?: CebuanaSender[] }>> = {
  clientsIn: ({ data }) => data.C_DATA,
  idOf: ({ C_ID }) => C_ID,
  rowOf: (sender) => ({ name: senderName(sender), aside: sender.C_NO, details: [dayOf(sender.C_BD)] }),
};

export const cebuanaBeneficiaries: ClientRecords<
  CebuanaBeneficiary,
  ServerActionReply<{ B_DATA?: CebuanaBeneficiary[] }>
> = {
  clientsIn: ({ data }) => data.B_DATA,
  idOf: ({ B_ID }) => B_ID,
  rowOf: (beneficiary) => ({
    name: beneficiaryName(beneficiary),
    aside: String(beneficiary.B_ID ?? ''),
    details: [dayOf(beneficiary.B_BD)],
  }),
};

export const senderName = ({ C_FN, C_LN }: CebuanaSender) => fullName(C_FN, C_LN);
export const beneficiaryName = ({ B_FN, B_LN }: CebuanaBeneficiary) => fullName(B_FN, B_LN);

const fullName = (...names: (string | null | undefined)[]) => names.filter(Boolean).join(' ');

/** "1990-03-05" of "1990-03-05T00:00:00" */
export const dayOf = (moment?: string | null) => moment?.split('T')[0];
