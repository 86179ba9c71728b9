import type { RemittanceClient } from '../clients/RemittanceClient';

/** How the steps are opened that the send and the payout have in common. */
export interface Start {
  /** the title of the tab that is shown, if not the first */
  tab?: string;
}

export interface ForSender {
  sender: RemittanceClient;
}

export interface ForBoth extends ForSender {
  beneficiary: RemittanceClient;
}

/** `form` tells that the client has just been registered. */
export interface SenderDetails extends ForSender {
  form: boolean;
}

/** The sender is there after a registration, and goes along to the search. */
export interface BeneficiaryDetails extends Partial<ForSender> {
  beneficiary: RemittanceClient;
  beneficiaryForm: boolean;
}
