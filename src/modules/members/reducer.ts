import { combineReducers } from '@reduxjs/toolkit';

import { keeping, slotsOf } from '../../store/reducers';
import { requests } from './requests';

export const members = keeping(combineReducers(slotsOf(requests)), {
  forMember: [
    'AccountDetailsResponse',
    'LoginAccountReponse',
    'TreeRestructureResponse',
    'RegcodeValidation',
  ],
});
