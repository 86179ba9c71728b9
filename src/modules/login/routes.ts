import type { Plain } from '../../navigation/routes';
import { within } from '../../navigation/within';
import type { VerificationRoutes } from '../register/routes';

/** The steps of the sign-up, around the sign-in. Others open it at any of them. */
export type SignUpStep =
  | 'welcome'
  | 'signIn'
  | 'number'
  | 'code'
  | 'person'
  | 'passwords'
  | 'network'
  | 'question'
  | 'review'
  | 'success';

export interface LoginRoutes extends VerificationRoutes {
  Login: {
    step?: SignUpStep;
    /** of the new account, which the last step tells of */
    username?: string;
  };
  ForgotPassword: Plain;
}

export const { to, navigate } = within('LoginScreen');
