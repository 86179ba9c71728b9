import { combineReducers } from '@reduxjs/toolkit';

import type { RequestError } from '../../api/RequestError';
import { keptAnswer } from '../../api/transports';
import { always, keeping, never, on, replaced, slotsOf, type FailureAction } from '../../store/reducers';
import { requests } from './requests';
import { countryItems } from './requests/topUp';
import { voucherList, type VoucherList } from './requests/vouchers';
import { INTERNATIONAL, LOADING, RESET_ERROR } from './types';

interface Failed {
  error?: RequestError;
}

const lastRefusal = on<Failed>({}, { [LOADING.failed]: failed, [RESET_ERROR]: withoutError });

export const loading = keeping(
  combineReducers({
    ...slotsOf(requests),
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

function failed(last: Failed, { error, late }: FailureAction): Failed {
  return late ? last : { error };
}

function withoutError<Slot extends Failed>(slot: Slot): Slot {
  return { ...slot, error: {} };
}
