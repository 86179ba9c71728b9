import type { Plain } from '../../navigation/routes';

export interface BuyloadRoutes {
  BuyLoad: Plain;
  Regular: Plain;
  Special: Plain;
  Prepaid: Plain;
  Etisalat: Plain;
  UAE: Plain;
  QATAR: Plain;
  SGD: Plain;
  HKD: Plain;
  Ding: Plain;
}
