import type { ChosenFlights } from '../../flows/flights/allInfo';
import type { Booked, FlightRoutes, Found } from '../../flows/flights/routes';
import type { Plain } from '../../navigation/routes';
import { within } from '../../navigation/within';

export interface DomesticRoutes extends FlightRoutes {
  Domestic: Plain;
  SearchFlight: Plain;
  FlightReturn: Found<ChosenFlights>;
  DomesticSuccess: Booked;
  DomesticIssueTicket: Plain;
}

export const { to, navigate } = within('DomesticNavigator');
