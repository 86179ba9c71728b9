import { featureStack } from '../../navigation/featureStack';
import { on } from '../../store/reducers';

export const InternationalNavigator = featureStack({
  International: { title: 'International Flight', screen: () => import('../../components/ComingSoon') },
});

export const international = on<object>({}, {});
