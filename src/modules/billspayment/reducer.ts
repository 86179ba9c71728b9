import { combineReducers } from '@reduxjs/toolkit';
import { number } from 'valibot';

import { rows } from '../../api/answers';
import type { RequestError } from '../../api/RequestError';
import { keeping, on, slotsOf, type DataAction, type FailureAction } from '../../store/reducers';
import {
  recentOf,
  recentPayment,
  savedBiller,
  savedOf,
  type PaidBill,
  type RecentPayment,
  type SavedBiller,
} from './bill';
import { biller, type Biller } from './billers';
import { requests } from './requests';
import { BILLS_TRANSACTION, GET_BILLERS, RESET_ERROR } from './types';

interface Billers {
  isLoad: boolean;
  billers: Biller[];
  /** as the server counts them */
  billerCount: number;
  /** It was asked for since the start, and by nobody anew. */
  isCurrent: boolean;
  error: RequestError;
}

type BillersAction = DataAction<Biller[]> & Partial<Pick<Billers, 'billerCount'>>;

const initial: Billers = { isLoad: false, billers: [], billerCount: 0, isCurrent: false, error: {} };

export const bills = keeping(
  combineReducers({
    saveBiller: on<SavedBiller[]>([], {
      [BILLS_TRANSACTION.success]: (list, { data }: DataAction<PaidBill>) =>
        data?.isForSave ? [savedOf(data), ...list] : list,
    }),
    recentTransaction: on<RecentPayment[]>([], {
      [BILLS_TRANSACTION.success]: (list, { data }: DataAction<PaidBill>) =>
        data ? [recentOf(data), ...list] : list,
    }),
    ...slotsOf(requests),
    /** The same for every member; a failure keeps the last list. */
    billers: on(initial, {
      [GET_BILLERS.start]: (state) => ({ ...state, isLoad: true, isCurrent: false }),
      [GET_BILLERS.success]: (_, { data: billers = [], billerCount = 0 }: BillersAction) => ({
        ...initial,
        billers,
        billerCount,
        isCurrent: true,
      }),
      [GET_BILLERS.failed]: (state, { error }: FailureAction) => ({ ...state, isLoad: false, error }),
      [RESET_ERROR]: (state) => ({ ...state, error: {} }),
    }),
  }),
  {
    // The phone's lists stand before the catalogue, since a browser hasn't always room for all.
    saved: {
      saveBiller: rows(savedBiller),
      recentTransaction: rows(recentPayment),
      billers: { billers: rows(biller), billerCount: number() },
    },
    forMember: ['billers'],
    forAll: ['saveBiller', 'recentTransaction'],
  },
);
