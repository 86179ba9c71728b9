import type { Plain } from '../../navigation/routes';

export interface HotelRoutes {
  Hotel: Plain;
  Booking: Plain;
  Owner: Plain;
  Chat: Plain;
  History: Plain;
}
