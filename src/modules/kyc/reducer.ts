import { combineReducers } from '@reduxjs/toolkit';

import { emptied, on, replaced, slotsOf } from '../../store/reducers';
import type { Capture } from './application';
import { requests } from './requests';
import { SET_EDIT_PROFILE, UPDATE_PROFILE } from './types';

export const kyc = combineReducers({
  editProfileInput: on<Capture>({}, { [SET_EDIT_PROFILE]: replaced, [UPDATE_PROFILE.success]: emptied }),
  ...slotsOf(requests),
});
