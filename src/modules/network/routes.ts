import type { Plain } from '../../navigation/routes';
import { within } from '../../navigation/within';

/** the number of the tab on which it opens */
export interface Tabbed {
  type: number;
}

interface Tree extends Plain {
  /** the flow of a registration, over which it was opened: a free place that is pressed is taken for it */
  placeFor?: string;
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
  Genealogy: Tree;
  SuccessAddMember: { username: string };
}

export const { to, navigate } = within('NetworkNavigator');
