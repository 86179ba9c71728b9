import { featureStack } from '../../navigation/featureStack';
import { on } from '../../store/reducers';

export const BuyloadNavigator = featureStack({
  BuyLoad: { title: 'Buy Load', screen: () => import('../../components/ComingSoon') },
});

export const loading = on<object>({}, {});
