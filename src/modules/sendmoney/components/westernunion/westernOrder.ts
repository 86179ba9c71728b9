import { clientDraft } from '../../../../flows/clients/clientDraft';
import type { RegisteredId } from '../../../../flows/clients/idRequests';

/** The document that a transfer names. */
export const senderIds = clientDraft({
  Sender: {
    idType: undefined as RegisteredId | undefined,
    uploaded: undefined as RegisteredId | undefined,
  },
  Beneficiary: {},
  both: {},
});

/** What the partner must know of a sender. */
export const senderInformation = clientDraft({
  Sender: {
    city: '',
    province: '',
    postalCode: '',
    occupation: '',
    positionLevel: '',
    employer: '',
    sourceOfFund: '',
    /** of birth */
    country: '',
    nationality: '',
  },
  Beneficiary: {},
  both: { relationshipToBeneficiary: '' },
});

export const transferDetails = clientDraft({
  Sender: { country: '' },
  Beneficiary: {},
  both: { amount: '', transactionReason: '' },
});
