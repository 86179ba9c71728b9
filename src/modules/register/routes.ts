import type { Plain } from '../../navigation/routes';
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
  Register: Plain;
}

export const { navigate } = within('RegistrationScreen');
