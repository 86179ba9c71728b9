import { featureStack } from '../../navigation/featureStack';
import { on } from '../../store/reducers';

export const InsuranceNavigator = featureStack({
  Insurance: { title: 'Insurance', screen: () => import('../../components/ComingSoon') },
});

export const insurance = on<object>({}, {});
