import type { Plain } from '../../navigation/routes';

export interface VelmoraShopRoutes {
  VelmoraShop: Plain;
  MLMShop: Plain;
  Shop: Plain;
  AddtoCart: Plain;
  BuyCodes: Plain;
  Account: Plain;
}
