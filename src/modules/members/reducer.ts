import { combineReducers } from '@reduxjs/toolkit';

import { outliving, slotsOf } from '../../store/reducers';
import { requests } from './requests';

export const members = outliving(
  combineReducers(slotsOf(requests)),
  'AccountDetailsResponse',
  'LoginAccountReponse',
  'TreeRestructureResponse',
  'RegcodeValidation',
);
