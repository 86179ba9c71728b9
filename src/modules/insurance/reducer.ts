import { combineReducers } from '@reduxjs/toolkit';

import { slotsOf } from '../../store/reducers';
import { requests } from './requests';

export const insurance = combineReducers(slotsOf(requests));
