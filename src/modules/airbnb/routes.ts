import type { Plain } from '../../navigation/routes';

export interface AirBnbRoutes {
  AirBnb: Plain;
}
