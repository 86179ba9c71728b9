import type { Reducer } from '@reduxjs/toolkit';
import { fallback } from 'valibot';

import { amount, carried, listOf, read, record, text } from '../api/answers';
import type { RequestError } from '../api/RequestError';
import { RestApi } from '../api/RestApi';
import { readWhole } from '../api/transports';
import { on, type DataAction, type FailureAction } from './reducers';
import { request, steps } from './request';
import { makeUseActions } from './useActions';

export const FETCH_FUND = steps('home/types/FETCH_FUND');

/** One of the member's wallets. */
export interface WalletEntry {
  /** "Wallet" is the peso wallet, the others carry their currency's code. */
  name: string;
  balance: number | string;
}

export interface FundState {
  isLoad: boolean;
  /** In the server's order: the peso wallet, the load wallet, then those of `currencies`. */
  data: WalletEntry[];
  error: RequestError;
}

/** Wallets are known by their places: an odd one keeps its own. */
export const wallets = listOf(
  fallback(record({ name: fallback(text, ''), balance: fallback(amount, '—') }), { name: '', balance: '—' }),
);

/** Fetches the wallets; what else the reply tells of the member goes to the session. */
export const fetchfund = request({
  types: FETCH_FUND,
  fields: () => ({}),
  via: async () => readWhole({ wallets: carried }, await RestApi.callGet('/user/details')),
  keep: (reply) => read(wallets, reply.wallets),
  onSuccess: (data, reply) => [{ ...reply, type: FETCH_FUND.success, data }],
});

export const useWalletActions = makeUseActions({ fetchfund });

const initial: FundState = { isLoad: false, data: [], error: {} };

/**
 * The wallet list's slot. Each slice that keeps one names the action that clears its error, and the payments whose
 * answers tell the new balance, long before the next fetch.
 */
export function fundReducer(resetError: string, ...payments: string[]): Reducer<FundState> {
  return on(initial, {
    [FETCH_FUND.start]: (fund) => ({ ...fund, isLoad: true }),
    [FETCH_FUND.success]: (_, { data = [] }: DataAction<WalletEntry[]>) => ({ ...initial, data }),
    [FETCH_FUND.failed]: (fund, { error, late }: FailureAction) => ({
      ...fund,
      isLoad: false,
      error: late ? fund.error : error,
    }),
    [resetError]: (fund) => ({ ...fund, error: {} }),
    ...Object.fromEntries(payments.map((payment) => [payment, withNewBalance])),
  });
}

function withNewBalance(
  fund: FundState,
  { data }: DataAction<{ balanceAfterSender?: number | string | null }>,
) {
  const balance = data?.balanceAfterSender;
  if (!balance) return fund;
  return {
    ...fund,
    data: fund.data.map((wallet) => (wallet.name === 'Wallet' ? { ...wallet, balance } : wallet)),
  };
}
