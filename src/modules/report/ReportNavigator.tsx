import { featureStack } from '../../navigation/featureStack';

export { report } from './reducer';

export const ReportNavigator = featureStack({
  ReportScreen: { title: 'Activities and Reports', screen: () => import('./components/Reports') },
});
