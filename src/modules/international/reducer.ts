import { combineReducers } from '@reduxjs/toolkit';

import { slotsOf } from '../../store/reducers';
import { requests } from './requests';

export const international = combineReducers(slotsOf(requests));
