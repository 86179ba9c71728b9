import { featureStack } from '../../navigation/featureStack';

export const PortfolioNavigator = featureStack({
  Portfolio: { title: 'Portfolio', screen: () => import('../../components/ComingSoon') },
});
