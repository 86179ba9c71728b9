import type { Plain } from '../../navigation/routes';
import type { VerificationRoutes } from '../register/routes';

export interface LoginRoutes extends VerificationRoutes {
  Login: Plain;
  ForgotPassword: Plain;
}
