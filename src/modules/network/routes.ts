import type { Plain } from '../../navigation/routes';
import { within } from '../../navigation/within';

export interface NetworkRoutes {
  Network: Plain;
  MyPoints: Plain;
  MLMIncome: Plain;
  Genealogy: Plain;
  QuotaReport: Plain;
}

export const { to, navigate } = within('NetworkNavigator');
