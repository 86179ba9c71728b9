import { featureStack } from '../../navigation/featureStack';
import { on } from '../../store/reducers';

export const VelmoraShopNavigator = featureStack({
  VelmoraShop: { title: 'Velmora Shop', screen: () => import('../../components/ComingSoon') },
});

export const velmorashop = on<object>({}, {});
