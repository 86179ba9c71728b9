import { combineReducers } from '@reduxjs/toolkit';

import { saved, slotsOf } from '../../store/reducers';
import { requests } from './requests';

export const remittance = saved(combineReducers(slotsOf(requests)), 'FetchWesternCountryResponse.data');
