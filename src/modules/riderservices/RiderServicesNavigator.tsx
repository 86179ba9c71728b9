import { featureStack } from '../../navigation/featureStack';

export const RiderServicesNavigator = featureStack({
  RiderServices: { title: 'Rider Services', screen: () => import('../../components/ComingSoon') },
});
