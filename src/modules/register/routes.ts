import { within } from '../../navigation/within';
import type { SessionRecord } from '../../store/session';

export interface Registered {
  /** of the new account, which the last page tells of */
  username?: string;
  /** whose address and number are proved, for when a phone has closed the app meanwhile */
  member?: Pick<SessionRecord, 'REGCODE' | 'EMAIL' | 'MOBILE'>;
}

/** Both logged-out stacks offer them. */
export interface VerificationRoutes {
  EmailVerification: Registered;
  MobileVerification: Registered;
  SuccessScreen: Registered;
}

export interface SignupRoutes extends VerificationRoutes {
  Register: {
    /** a Philippine one that the visitor has proved already, without its zero */
    mobileNumber?: string;
  };
}

export const { to, navigate } = within('RegistrationScreen');
