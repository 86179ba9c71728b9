import { within } from '../../navigation/within';

interface Registered {
  /** of the new account, which the last page tells of */
  username?: string;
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
