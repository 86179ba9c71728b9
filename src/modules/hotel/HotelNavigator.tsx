import { featureStack } from '../../navigation/featureStack';
import { on } from '../../store/reducers';

export const HotelNavigator = featureStack({
  Hotel: { title: 'Hotel', screen: () => import('../../components/ComingSoon') },
});

export const hotel = on<object>({}, {});
