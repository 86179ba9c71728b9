import { featureStack } from '../../components/stack/featureStack';
import type { ReportRoutes } from './routes';

export { report } from './reducer';

export const ReportNavigator = featureStack<ReportRoutes>({
  ReportScreen: { title: 'Activities and Reports', screen: () => import('./components/Reports') },
});
