import type { Reducer } from '@reduxjs/toolkit';
import { fallback } from 'valibot';

import { amount, carried, listOf, read, record, text } from '../../api/answers';
import type { RequestError } from '../../api/RequestError';
import { RestApi } from '../../api/RestApi';
import { readWhole } from '../../api/transports';
import { BILLS_TRANSACTION } from '../../modules/billspayment/types';
import { FETCH_FUND } from '../../modules/home/types';
import { SEND_MONEY } from '../../modules/sendmoney/types';
import { on, type DataAction, type FailureAction } from '../../store/reducers';
import { request } from '../../store/request';

/** One of the member's wallets. */
export interface WalletEntry {
  /** "Wallet" is the peso wallet, the others carry their currency's code. */
  name: string;
  balance: number | string;
}

export interface FundState {
  isLoad: boolean;
  /** In the server's order: the peso wallet, the load wallet, then SGD, AED, QAR, HKD, one unused, and MYR. */
  data: WalletEntry[];
  error: RequestError;
}

/** Wallets are known by their places: an odd one keeps its own. */
const wallets = listOf(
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

const initial: FundState = { isLoad: false, data: [], error: {} };

/** The wallet list's slot. Each slice that keeps one names the action that clears its error. */
export function fundReducer(resetError: string): Reducer<FundState> {
  return on(initial, {
    [FETCH_FUND.start]: (fund) => ({ ...fund, isLoad: true }),
    [FETCH_FUND.success]: (_, { data = [] }: DataAction<WalletEntry[]>) => ({ ...initial, data }),
    [FETCH_FUND.failed]: (fund, { error, late }: FailureAction) => ({
      ...fund,
      isLoad: false,
      error: late ? fund.error : error,
    }),
    [resetError]: (fund) => ({ ...fund, error: {} }),
    [SEND_MONEY.success]: withNewBalance,
    [BILLS_TRANSACTION.success]: withNewBalance,
  });
}

/** A payment's own reply tells the new balance, long before the next fetch. */
function withNewBalance(
  fund: FundState,
  { data }: DataAction<{ balanceAfterSender?: number | string | null }>,
) {
  const balance = data?.balanceAfterSender ?? '';
  if (balance === '') return fund;
  return {
    ...fund,
    data: fund.data.map((wallet) => (wallet.name === 'Wallet' ? { ...wallet, balance } : wallet)),
  };
}
