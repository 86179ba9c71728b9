import { required, validators } from '../../../validators';

/** The field for the number of a wallet that belongs to a phone. */
export const mobileField = {
  label: 'Mobile Number',
  icon: 'mobile',
  keyboardType: 'numeric',
  maxLength: 11,
  filter: validators.mobileNumber,
} as const;

export const mobileRules = (mobile: string) => [
  required(mobile),
  mobile.length !== 11 && 'Invalid mobile number.',
];
