import { featureStack } from '../../navigation/featureStack';
import { on } from '../../store/reducers';

export const ReportNavigator = featureStack({
  ReportScreen: { title: 'Activities and Reports', screen: () => import('../../components/ComingSoon') },
});

export const report = on<object>({}, {});
