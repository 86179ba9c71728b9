import { draft } from '../../../../store/draft';

/** What the partner must know of a sender. */
export const senderInformation = draft({
  city: '',
  province: '',
  postalCode: '',
  occupation: '',
  positionLevel: '',
  relationshipToBeneficiary: '',
  employer: '',
  sourceOfFund: '',
  /** of birth */
  country: '',
  nationality: '',
});

export const transferDetails = draft({
  amount: '',
  /** the sender's */
  country: '',
  transactionReason: '',
});
