import type { Plain } from '../../navigation/routes';
import { within } from '../../navigation/within';
import type { DemoRow } from './components/demosearch/demoData';

export interface HomeRoutes {
  AllService: Plain;
  DemoSearch: Plain;
  SelectedSearch: { selected: DemoRow };
  Announcement: Plain;
}

export const { navigate } = within('HomeNavigator');
