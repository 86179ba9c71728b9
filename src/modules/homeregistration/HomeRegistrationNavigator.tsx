import { combineReducers } from '@reduxjs/toolkit';

import { featureStack } from '../../components/stack/featureStack';
import { accountReducers } from '../login/reducer';
import type { HomeRegistrationRoutes } from './routes';

export const HomeRegistrationNavigator = featureStack<HomeRegistrationRoutes>({
  Login: { headerShown: false, screen: () => import('./components/AddAccount') },
});

export const homeregistration = combineReducers(accountReducers);
