import type { Plain } from '../../navigation/routes';
import { within } from '../../navigation/within';

export interface InternationalRoutes {
  International: Plain;
  BookFlight: Plain;
  Markup: Plain;
  InternationalIssueTicket: Plain;
}

export const { to, navigate } = within('InternationalNavigator');
