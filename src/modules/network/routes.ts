import type { Plain } from '../../navigation/routes';

export interface NetworkRoutes {
  Network: Plain;
  MyPoints: Plain;
  MLMIncome: Plain;
  Genealogy: Plain;
  QuotaReport: Plain;
}
