import type { WizardParams } from '../../flows/registration/useStep';
import type { Plain } from '../../navigation/routes';
import { within } from '../../navigation/within';
import type { VerificationRoutes } from '../register/routes';

export interface LoginRoutes extends VerificationRoutes {
  Login: WizardParams;
  ForgotPassword: Plain;
}

export const { to, navigate } = within('LoginScreen');
