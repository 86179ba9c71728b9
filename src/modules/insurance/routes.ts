import type { Plain } from '../../navigation/routes';

export interface InsuranceRoutes {
  Insurance: Plain;
  MyPoints: Plain;
  quotareport: Plain;
}
