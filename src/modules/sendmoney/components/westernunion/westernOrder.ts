import { draft } from '../../../../store/draft';
import type { WesternAdditionalInformation } from '../../requests/westernUnion';

/** What the partner must know of the sender. */
export const senderInformation = draft<WesternAdditionalInformation>({
  city: '',
  province: '',
  postalCode: '',
  occupation: '',
  positionLevel: '',
  relationshipToBeneficiary: '',
  employer: '',
  sourceOfFund: '',
  country: '',
  nationality: '',
});

export const transferDetails = draft({ amount: '', country: '', transactionReason: '' });
