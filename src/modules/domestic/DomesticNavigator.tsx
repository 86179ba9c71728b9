import { featureStack } from '../../navigation/featureStack';
import { on } from '../../store/reducers';

export const DomesticNavigator = featureStack({
  Domestic: { title: 'Domestic Flight', screen: () => import('../../components/ComingSoon') },
});

export const domestic = on<object>({}, {});
