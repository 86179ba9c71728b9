import type { Plain } from '../../navigation/routes';
import { within } from '../../navigation/within';

export interface ReportRoutes {
  ReportScreen: Plain;
}

export const { to, navigate } = within('ReportNavigator');
