import { validators } from '../../../validators';

/** The field for the number of a wallet that belongs to a phone. */
export const mobileField = {
  label: 'Mobile Number',
  icon: 'mobile1',
  keyboardType: 'numeric',
  maxLength: 11,
  filter: validators.mobileNumber,
} as const;
