import type { Plain } from '../../navigation/routes';

export interface InternationalRoutes {
  International: Plain;
  BookFlight: Plain;
  Markup: Plain;
  InternationalIssueTicket: Plain;
}
