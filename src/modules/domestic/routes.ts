import type { Plain } from '../../navigation/routes';
import { within } from '../../navigation/within';

export interface DomesticRoutes {
  Domestic: Plain;
  SearchFlight: Plain;
  Markup: Plain;
  DomesticIssueTicket: Plain;
}

export const { to, navigate } = within('DomesticNavigator');
