import type { Amount } from '../../money';

/** People and amounts as the partner Cebuana tells them. Birth dates come as date and time. */
export interface CebuanaSender {
  C_ID?: number | string;
  C_FN?: string;
  C_MN?: string;
  C_LN?: string;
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
  CUR_CODE?: string;
  /** the principal amount */
  PA?: Amount;
}

/** What a look-up by reference number finds. */
export interface CebuanaRemittance {
  F?: string;
  Sender?: CebuanaSender;
  Beneficiary?: CebuanaBeneficiary;
  Rates?: CebuanaRates;
}
