import type { Plain } from '../../navigation/routes';
import { within } from '../../navigation/within';

export interface HotelRoutes {
  Hotel: Plain;
  Booking: Plain;
  Owner: Plain;
  Chat: Plain;
  History: Plain;
}

export const { to, navigate } = within('HotelsNavigator');
