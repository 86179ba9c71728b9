import { featureStack } from '../../navigation/featureStack';

export const PackageToursNavigator = featureStack({
  PackageTours: { title: 'Package Tours', screen: () => import('../../components/ComingSoon') },
});
