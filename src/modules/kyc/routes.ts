import type { Plain } from '../../navigation/routes';

export interface KYCRoutes {
  Main: Plain;
  Activation: Plain;
}
