import type { RegisteredId } from '../../../../flows/clients/idRequests';
import { draft } from '../../../../store/draft';

/** What the partner must know of the transfer. */
export const payoutDetails = draft({
  refno: '',
  occupation: '',
  relationbene: '',
  empname: '',
  fundsrc: '',
  countrybirth: '',
  nationality: '',
  /** the sender's */
  country: '',
  amount: '',
});

/** The documents that a payout names. */
export const payoutIds = draft({
  primaryId: undefined as RegisteredId | undefined,
  secondaryId: undefined as RegisteredId | undefined,
});
