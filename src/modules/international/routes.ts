import type { Booked, FlightRoutes } from '../../flows/flights/routes';
import type { Plain } from '../../navigation/routes';
import { within } from '../../navigation/within';

export interface InternationalRoutes extends FlightRoutes {
  International: Plain;
  BookFlight: Plain;
  InternationalSuccess: Booked;
  InternationalIssueTicket: Plain;
}

export const { to, navigate } = within('InternationalNavigator');
