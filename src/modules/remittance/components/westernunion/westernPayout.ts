import type { RegisteredId } from '../../../../flows/clients/idRequests';
import { draft } from '../../../../store/draft';
import type { WesternUnionPayoutDetails } from '../../requests/westernUnion';

/** What the partner must know of the transfer. */
export const payoutDetails = draft<Omit<WesternUnionPayoutDetails, 'countrycode'>>({
  refno: '',
  occupation: '',
  relationbene: '',
  empname: '',
  fundsrc: '',
  countrybirth: '',
  nationality: '',
  country: '',
  amount: '',
});

/** The documents that a payout names. */
export const payoutIds = draft({
  primaryId: undefined as RegisteredId | undefined,
  secondaryId: undefined as RegisteredId | undefined,
});
