import { featureStack } from '../../navigation/featureStack';
import type { ReportRoutes } from './routes';

export { report } from './reducer';

export const ReportNavigator = featureStack<ReportRoutes>({
  ReportScreen: { title: 'Activities and Reports', screen: () => import('./components/Reports') },
});
