import { combineReducers } from '@reduxjs/toolkit';

import { featureStack } from '../../navigation/featureStack';
import { slotsOf } from '../../store/reducers';
import { requests } from './requests';

const title = 'Velmora Shop';

export const VelmoraShopNavigator = featureStack({
  VelmoraShop: { title, screen: () => import('./components/VelmoraShop') },
  MLMShop: { title, screen: () => import('./components/MLMShop') },
  Shop: { title, headerShown: false, screen: () => import('./components/Shop') },
  AddtoCart: { title, headerShown: false, screen: () => import('./components/AddtoCart') },
});

export const velmorashop = combineReducers(slotsOf(requests));
