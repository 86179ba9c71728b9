import { featureStack } from '../../navigation/featureStack';

export const FranchiseNavigator = featureStack({
  Franchise: { title: 'Franchise', screen: () => import('../../components/ComingSoon') },
});
