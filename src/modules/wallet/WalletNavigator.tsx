import { featureStack } from '../../navigation/featureStack';

export const WalletNavigator = featureStack({
  Wallet: { title: 'Wallet', screen: () => import('../../components/ComingSoon') },
});
