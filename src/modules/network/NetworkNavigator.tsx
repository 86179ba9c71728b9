import { featureStack } from '../../navigation/featureStack';
import { on } from '../../store/reducers';

export const NetworkNavigator = featureStack({
  Network: { title: 'Network', screen: () => import('../../components/ComingSoon') },
});

export const network = on<object>({}, {});
