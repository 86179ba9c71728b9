import { comingSoon, featureStack } from '../../components/stack/featureStack';
import type { VelmoraShopRoutes } from './routes';

export { velmorashop } from './reducer';

const title = 'Velmora Shop';

export const VelmoraShopNavigator = featureStack<VelmoraShopRoutes>({
  VelmoraShop: { title, screen: () => import('./components/VelmoraShop') },
  MLMShop: { title, screen: () => import('./components/MLMShop') },
  Shop: { title, headerShown: false, screen: () => import('./components/Shop') },
  ...comingSoon({ title }, 'BuyCodes', 'Account'),
  AddtoCart: { title, headerShown: false, screen: () => import('./components/AddtoCart') },
});
