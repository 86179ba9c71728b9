import { combineReducers, type UnknownAction } from '@reduxjs/toolkit';

import type { RequestError } from '../../api/RequestError';
import { keptAnswer } from '../../api/transports';
import {
  always,
  keeping,
  never,
  on,
  replaced,
  slotsOf,
  type FailureAction,
  type RequestTypes,
} from '../../store/reducers';
import type { PlanTab, PrepaidCard, RegularPlan, SpecialPlan } from './plans';
import { requests } from './requests';
import { countryItems } from './requests/topUp';
import { voucherList, type VoucherList } from './requests/vouchers';
import {
  FETCH_PREPAID_CARD,
  FETCH_REGULAR_LOAD,
  FETCH_SPECIAL_CARD,
  INTERNATIONAL,
  LOADING,
  RESET_ERROR,
} from './types';

interface PlanList<Plan> {
  isLoad: boolean;
  data: readonly Plan[];
  error: RequestError;
  data_regular?: readonly PlanTab[];
  data_special?: readonly PlanTab[];
  data_prepaid?: readonly PlanTab[];
}

interface Failed {
  error?: RequestError;
}

const lastRefusal = on<Failed>({}, { [LOADING.failed]: failed, [RESET_ERROR]: withoutError });

export const loading = keeping(
  combineReducers({
    ...slotsOf(requests),
    regularLoad: planList<RegularPlan>(FETCH_REGULAR_LOAD),
    specialCard: planList<SpecialPlan>(FETCH_SPECIAL_CARD),
    prepaidCard: planList<PrepaidCard>(FETCH_PREPAID_CARD),
    /** The plans of the voucher that was looked at last. They stay until the next ones are there. */
    InternationalResponse: on<VoucherList & Failed>(
      {},
      { [INTERNATIONAL.success]: replaced, [INTERNATIONAL.failed]: failed, [RESET_ERROR]: withoutError },
    ),

    // No screen reads these yet.
    isLoadInProgress: on(false, {
      [LOADING.start]: always,
      [LOADING.success]: never,
      [LOADING.failed]: never,
    }),
    PrepaidResponse: lastRefusal,
    PlancodeResponse: lastRefusal,
  }),
  {
    saved: {
      InternationalResponse: voucherList,
      DingFetchCountriesResponse: { data: keptAnswer(countryItems) },
    },
  },
);

/** Plans with their tabs. They are gone once new ones are asked for. */
function planList<Plan>(types: RequestTypes) {
  const initial: PlanList<Plan> = { isLoad: false, data: [], error: {} };
  return on(initial, {
    [types.start]: () => ({ ...initial, isLoad: true }),
    [types.success]: (_, { type: _type, ...list }: UnknownAction & Partial<PlanList<Plan>>) => ({
      ...initial,
      ...list,
    }),
    [types.failed]: (_, { error }: FailureAction) => ({ ...initial, error }),
    [RESET_ERROR]: (list) => ({ ...list, error: {} }),
  });
}

function failed(last: Failed, { error, late }: FailureAction): Failed {
  return late ? last : { error };
}

function withoutError<Slot extends Failed>(slot: Slot): Slot {
  return { ...slot, error: {} };
}
