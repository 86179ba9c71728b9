import { featureStack } from '../../navigation/featureStack';

export { velmorashop } from './reducer';

const title = 'Velmora Shop';

export const VelmoraShopNavigator = featureStack({
  VelmoraShop: { title, screen: () => import('./components/VelmoraShop') },
  MLMShop: { title, screen: () => import('./components/MLMShop') },
  Shop: { title, headerShown: false, screen: () => import('./components/Shop') },
  AddtoCart: { title, headerShown: false, screen: () => import('./components/AddtoCart') },
});
