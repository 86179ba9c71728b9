import { combineReducers } from '@reduxjs/toolkit';

import { keeping, slotsOf } from '../../store/reducers';
import { requests } from './requests';

export const remittance = keeping(combineReducers(slotsOf(requests)), {
  saved: ['FetchWesternCountryResponse.data'],
});
