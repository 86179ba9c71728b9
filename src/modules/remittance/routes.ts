import type { Plain } from '../../navigation/routes';

export interface RemittanceRoutes {
  Remittance: Plain;
  VelmoraPayPadalaPayout: Plain;
  TarvoCashOut: Plain;
  Cebuana: Plain;
  IRemit: Plain;
}
