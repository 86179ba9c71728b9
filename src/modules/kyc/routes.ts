import type { Plain } from '../../navigation/routes';
import { within } from '../../navigation/within';

export interface KYCRoutes {
  Main: Plain;
  Activation: Plain;
}

export const { to, navigate } = within('KYCNavigator');
