import { clientDraft } from '../../../../flows/clients/clientDraft';
import type { RegisteredId } from '../../../../flows/clients/idRequests';

/** What the partner must know of the transfer. */
export const payoutDetails = clientDraft({
  Sender: { occupation: '', empname: '', fundsrc: '', countrybirth: '', nationality: '', country: '' },
  Beneficiary: {},
  both: { refno: '', relationbene: '', amount: '' },
});

/** The documents that a payout names. */
export const payoutIds = clientDraft({
  Sender: {
    primaryId: undefined as RegisteredId | undefined,
    secondaryId: undefined as RegisteredId | undefined,
  },
  Beneficiary: {},
  both: {},
});
