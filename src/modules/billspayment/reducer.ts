import { combineReducers } from '@reduxjs/toolkit';

import type { RequestError } from '../../api/RequestError';
import { on, outliving, type DataAction, type FailureAction } from '../../store/reducers';
import type { Biller } from './requests';
import { GET_BILLERS } from './types';

interface Billers {
  isLoad: boolean;
  billers: Biller[];
  billerCount: number;
  error: RequestError;
}

const initial: Billers = { isLoad: false, billers: [], billerCount: 0, error: {} };

export const bills = outliving(
  combineReducers({
    /** The same for every member; a failure keeps the last list. */
    billers: on(initial, {
      [GET_BILLERS.start]: (state) => ({ ...state, isLoad: true }),
      [GET_BILLERS.success]: (
        _,
        { data = [], billerCount = 0 }: DataAction<Biller[]> & { billerCount?: number },
      ) => ({
        ...initial,
        billers: data,
        billerCount,
      }),
      [GET_BILLERS.failed]: (state, { error }: FailureAction) => ({ ...state, isLoad: false, error }),
    }),
  }),
  'billers',
);
