import { combineReducers } from '@reduxjs/toolkit';

import { saved, slotsOf } from '../../store/reducers';
import { requests } from './requests';

export const velmorashop = saved(combineReducers(slotsOf(requests)), 'FetchProductListResponse.data');
