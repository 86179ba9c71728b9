import type { Plain } from '../../navigation/routes';

export interface DomesticRoutes {
  Domestic: Plain;
  SearchFlight: Plain;
  Markup: Plain;
  DomesticIssueTicket: Plain;
}
