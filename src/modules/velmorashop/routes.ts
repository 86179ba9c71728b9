import type { Plain } from '../../navigation/routes';
import { within } from '../../navigation/within';

export interface VelmoraShopRoutes {
  VelmoraShop: Plain;
  MLMShop: Plain;
  Shop: Plain;
  AddtoCart: Plain;
  BuyCodes: Plain;
  Account: Plain;
}

export const { to } = within('VelmoraShopNavigator');
