import { combineReducers } from '@reduxjs/toolkit';

import { featureStack } from '../../navigation/featureStack';
import { LOGOUT, on, type DataAction } from '../../store/reducers';

export const HomeNavigator = featureStack({
  AllService: { title: 'All Services', screen: () => import('../../components/ComingSoon') },
});

export const home = combineReducers({
  activeDrawer: on('VelmoraPay', {
    'home/types/SET_ACTIVE_DRAWER': (label, { data }: DataAction<string>) => data ?? label,
    [LOGOUT]: () => 'VelmoraPay',
  }),
  isScrollDown: on(false, {
    'tabs/types/SCROLL_DOWN_ENABLED': (_, { data }: DataAction<boolean>) => data === true,
  }),
});
