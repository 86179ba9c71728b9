import type { Plain } from '../../navigation/routes';
import { within } from '../../navigation/within';

/** Both logged-out stacks offer them. */
export interface VerificationRoutes {
  EmailVerification: Plain;
  MobileVerification: Plain;
  SuccessScreen: Plain;
}

export interface SignupRoutes extends VerificationRoutes {
  Register: Plain;
}

export const { navigate } = within('RegistrationScreen');
