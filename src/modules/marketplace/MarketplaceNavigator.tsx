import { featureStack } from '../../navigation/featureStack';

export const MarketplaceNavigator = featureStack({
  Marketplace: { title: 'Marketplace', screen: () => import('../../components/ComingSoon') },
});
