import type { ImageSourcePropType } from 'react-native';

import {
  FranchiseIcon,
  MarketplaceIcon,
  PackageToursIcon,
  PortfolioIcon,
  RiderServicesIcon,
  WalletIcon,
} from '../../components/icons';
import { featureStack } from '../../components/stack/featureStack';

/** The features that the network does not offer yet. Each shows what will be in it. */
export const placeholderNavigators = {
  WalletNavigator: stack('Wallet', WalletIcon, [
    'AED Fund',
    'HKD Fund',
    'SGD',
    'QATAR Fund',
    'MYR Fund',
    'Forex Velmora Pay Transfer',
  ]),
  PortfolioNavigator: stack('Portfolio', PortfolioIcon, ['Orvane', 'Telisk', 'Quindar', 'Marovia']),
  MarketplaceNavigator: stack('Marketplace', MarketplaceIcon, [
    'Online Shop',
    'Product Selling',
    'Drop Shipping',
    'Merchants',
    'Services',
  ]),
  FranchiseNavigator: stack('Franchise', FranchiseIcon, ['Inventory Sys w/ POS', 'SMS Blasting']),
  PackageToursNavigator: stack('Package Tours', PackageToursIcon, ['Book Tours', 'Markup']),
  RiderServicesNavigator: stack('Rider Services', RiderServicesIcon, [
    'Courier Service',
    'Pabili Service',
    'Go Ride',
  ]),
};

/** A stack of one page, whose route is its title without the blanks. */
function stack<Label extends string>(
  title: string,
  icon: (label: Label) => ImageSourcePropType | undefined,
  labels: Label[],
) {
  return featureStack({
    [title.replaceAll(' ', '')]: {
      title,
      screen: async () => {
        const { Services } = await import('./Services');
        return { default: () => <Services labels={labels} icon={icon} /> };
      },
    },
  });
}
