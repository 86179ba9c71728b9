import { combineReducers } from '@reduxjs/toolkit';

import { keeping, slotsOf } from '../../store/reducers';
import { requests } from './requests';

export const velmorashop = keeping(combineReducers(slotsOf(requests)), {
  saved: ['FetchProductListResponse.data'],
});
