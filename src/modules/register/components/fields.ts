import type { FieldTable } from '../../../components/inputs/FormFields';
import type { FreeAccount } from '../../../flows/registration/freeAccount';

type SignIn = Pick<FreeAccount, 'mobileNumber' | 'username' | 'password' | 'confirmPassword'>;

/** The first two names stand beside each other. */
export const personFields: FieldTable<Omit<FreeAccount, 'firstName' | 'middleName' | keyof SignIn>> = {
  lastName: { label: 'Last Name', autoCapitalize: 'words' },
  emailAddress: { label: 'Email Address', keyboardType: 'email-address' },
  transPass: { label: 'Transaction Password', autoCapitalize: 'none', kind: 'password' },
};

/** The number, and what the new member will sign in with. */
export const signInFields: FieldTable<SignIn> = {
  mobileNumber: { label: 'Phone Number', kind: 'mobile' },
  username: { label: 'Username', autoCapitalize: 'none' },
  password: { label: 'Password', autoCapitalize: 'none', kind: 'password' },
  confirmPassword: { label: 'Confirm Password', autoCapitalize: 'none', kind: 'password' },
};
