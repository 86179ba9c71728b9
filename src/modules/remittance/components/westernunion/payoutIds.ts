import type { RegisteredId } from '../../../../flows/clients/idRequests';
import { draft } from '../../../../store/draft';

/** The documents that a payout names. */
export const payoutIds = draft({
  primaryId: undefined as RegisteredId | undefined,
  secondaryId: undefined as RegisteredId | undefined,
});
