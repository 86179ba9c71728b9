import type { Plain } from '../../navigation/routes';
import { within } from '../../navigation/within';

export interface AirBnbRoutes {
  AirBnb: Plain;
}

export const { to, navigate } = within('AirBnbNavigator');
