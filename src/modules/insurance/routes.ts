import type { Plain } from '../../navigation/routes';
import { within } from '../../navigation/within';

export interface InsuranceRoutes {
  Insurance: Plain;
  MyPoints: Plain;
  quotareport: Plain;
}

export const { to, navigate } = within('InsuranceNavigator');
