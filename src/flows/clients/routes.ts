import type { RemittanceClient } from './RemittanceClient';

/** How the steps of a flow for walk-in clients are opened. */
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
