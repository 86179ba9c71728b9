import { combineReducers } from '@reduxjs/toolkit';

import { maybe, record, text } from '../../api/answers';
import { emptied, keeping, on, replaced, slotsOf } from '../../store/reducers';
import type { Capture } from './application';
import { requests } from './requests';
import { SET_EDIT_PROFILE, UPDATE_PROFILE } from './types';

/** Whoever is brought back to a later step has taken the pictures already. */
const capture = record({
  idName: maybe(text),
  kycLevel: maybe(text),
  idType: maybe(text),
  selfieId: maybe(text),
});

export const kyc = keeping(
  combineReducers({
    editProfileInput: on<Capture>({}, { [SET_EDIT_PROFILE]: replaced, [UPDATE_PROFILE.success]: emptied }),
    ...slotsOf(requests),
  }),
  { saved: { editProfileInput: capture } },
);
