import { combineReducers } from '@reduxjs/toolkit';

import { featureStack } from '../../navigation/featureStack';
import { accountReducers } from '../login/reducer';

export const HomeRegistrationNavigator = featureStack({
  Login: { title: 'Add Account', screen: () => import('../../components/ComingSoon') },
});

export const homeregistration = combineReducers(accountReducers);
