import { combineReducers } from '@reduxjs/toolkit';

import { slot } from '../../store/reducers';
import { FUND_REQUEST, RESET_ERROR } from '../cashin/types';

/** Mirrors the deposits of cash-in. No screen reads it yet. */
export const airbnb = combineReducers({
  fundrequest: slot(FUND_REQUEST, { startsFresh: true, errorResets: [RESET_ERROR] }),
});
