import { featureStack } from '../../navigation/featureStack';
import { on } from '../../store/reducers';

export const AirBnbNavigator = featureStack({
  AirBnb: { title: 'AirBNB', screen: () => import('../../components/ComingSoon') },
});

export const airbnb = on<object>({}, {});
