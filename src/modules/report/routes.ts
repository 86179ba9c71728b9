import type { Plain } from '../../navigation/routes';

export interface ReportRoutes {
  ReportScreen: Plain;
}
