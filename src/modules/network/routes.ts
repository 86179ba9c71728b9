import type { Plain } from '../../navigation/routes';
import { within } from '../../navigation/within';

/** the number of the tab on which it opens */
export interface Tabbed {
  type: number;
}

export interface NetworkRoutes {
  Network: Plain;
  RetailerCode: Plain;
  RetailerCodeDetails: Plain;
  MLMIncome: Plain;
  MLMMain: Tabbed;
  MyPoints: Plain;
  MyPointsItem: Tabbed;
  QuotaReport: Plain;
  NetworkIncome: Plain;
  NetworkReferrals: Tabbed;
  Genealogy: Plain;
  SuccessAddMember: { username: string };
}

export const { to, navigate } = within('NetworkNavigator');
