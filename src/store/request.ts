import type { Dispatch, Reducer, UnknownAction } from '@reduxjs/toolkit';

import type { RequestError } from '../api/RequestError';
import { inTime } from '../inTime';
import type { Route } from '../navigation/routes';
import { isOffline } from '../platform/network';
import { enterInBook, type Placed } from './bookkeeping';
import { keyOf, type DeedKey, type DeedName, type DeedWords } from './deedName';
import { deeds } from './deeds';
import { mayRepeat } from './mayRepeat';
import { DEED_ENDED, leftBehind, slot, type RequestState, type RequestTypes } from './reducers';
import type { DeedOptions, RequestRow } from './requestRow';
import { saying, type Unclear } from './sayings';
import { send } from './sending';
import { balanceIn, currentMember, logoutCount } from './session';

/** What became of a request, for the one who asked. */
export type Outcome<Kept> = (
  { reply: Kept; error?: undefined } | { reply?: undefined; error: RequestError }
) & {
  /** Tells a success that is for good, or names the receipt that does. A failure has it only to say that it was for good. */
  done?: () => Route | void;
  /** what was asked for that can't be undone, and when; and what an earlier try for the same leaves open */
  deed?: { words?: DeedWords; begun: number; doubt?: string };
  /** It was done on the way: what else was entered around it stays. */
  isAside?: boolean;
};

type End<Kept> = Outcome<Kept> | undefined;

/**
 * Something that is for good, and hasn't begun: `useRequest` alone places it, from a screen. It may be handed over as late
 * as one likes.
 */
export class Intent<Kept> {
  constructor(readonly place: (screen?: string) => Running<Kept>) {}
}

/** A request that runs. It never rejects, and brings nothing after a logout. */
export type Running<Kept> = Promise<End<Kept>>;

/** What a screen asks for by `useRequest`: it may wait for something else before what is for good begins. */
export type Answer<Kept> = Running<Kept> | Intent<Kept> | Promise<End<Kept> | Intent<Kept>>;

export interface RequestCreator<Args extends unknown[], Kept, Slot extends string, Started = Running<Kept>> {
  (...args: Args): (dispatch: Dispatch) => Started;
  types: RequestTypes;
  slot?: Slot;
  reducer: Reducer<RequestState<Kept>>;
}

export interface DeedCreator<Args extends unknown[], Kept, Slot extends string>
  extends RequestCreator<Args, Kept, Slot, Intent<Kept>>, DeedOptions {
  /** how its member calls such an order */
  deed: (...args: Args) => DeedName;
}

export const inReports: Unclear['look'] = { label: 'View Reports', route: ['ReportNavigator'] };

const unclearTransaction: Unclear = {
  message:
    'We could not confirm whether this transaction went through. ' +
    'Please check your balance and Reports before you try again: they may show it only after some minutes.',
  look: inReports,
};

/** The three steps of a request, named after its operation. */
export function steps(operation: string, start = '_LOADING', failed = '_FAILED'): RequestTypes {
  return { start: operation + start, success: `${operation}_SUCCESS`, failed: operation + failed };
}

/** What is for good says what it is, and how its end is told. */
export function request<
  Args extends unknown[],
  Sent extends object,
  Reply extends object,
  Kept = Reply,
  Slot extends string = never,
>(
  row: RequestRow<Args, Sent, Reply, Kept, Slot> & {
    deed: (...args: Args) => DeedName;
    done: (kept: Kept, args: NoInfer<Args>) => Route | void;
  },
): DeedCreator<Args, Kept, Slot>;
export function request<
  Args extends unknown[],
  Sent extends object,
  Reply extends object,
  Kept = Reply,
  Slot extends string = never,
>(
  row: RequestRow<Args, Sent, Reply, Kept, Slot> & { deed?: undefined; done?: undefined },
): RequestCreator<Args, Kept, Slot>;
export function request<Args extends unknown[], Sent extends object, Reply extends object, Kept>(
  row: RequestRow<Args, Sent, Reply, Kept, string>,
): RequestCreator<Args, Kept, string, Running<Kept> | Intent<Kept>> & Pick<typeof row, 'deed'> {
  let starts = 0;
  const start = (args: Args, dispatch: Dispatch, placed?: Placed) => {
    const turn = ++starts;
    return run(row, args, dispatch, () => turn === starts, placed);
  };
  const running = new Map<string, Running<Kept>>();
  const creator =
    (...args: Args) =>
    (dispatch: Dispatch) => {
      const { deed } = row;
      if (!deed) return start(args, dispatch);
      return new Intent<Kept>((screen) => {
        const tap = JSON.stringify([logoutCount(), screen, args]);
        // A second tap joins the first.
        const joined = running.get(tap);
        if (joined) return joined;
        const called = deed(...args);
        const { service, whom, sum, wallet = 0 } = called;
        // Only the common words on an unclear end send its member to the balance.
        const words = { service, whom, sum, balance: row.unclear ? undefined : balanceIn(wallet) };
        const key = keyOf(called);
        const end = unlessRepeated(key, row, () => start(args, dispatch, { ...key, words, screen }));
        running.set(tap, end);
        end.finally(() => running.delete(tap));
        return end;
      });
    };
  const { types, deed, waits, next, unclear = unclearTransaction, unseen } = row;
  // Another start of the app finds them here before anything is asked for.
  const own = [unclear, waits?.words, next, typeof unseen === 'object' && unseen];
  for (const words of own) if (words) saying(words);
  const { canRepeat, isFollowed, isAside } = row;
  const told = { deed, canRepeat, isFollowed, isAside };
  return Object.assign(creator, { types, slot: row.slot, reducer: slot<Kept>(types, row), ...told });
}

/** Begins it, unless the device is offline, or its member is asked about the like of it, and doesn't want it once more. */
async function unlessRepeated<Kept>(
  key: DeedKey,
  { canRepeat }: DeedOptions,
  begin: () => Running<Kept>,
): Running<Kept> {
  const logouts = logoutCount();
  if (await isOffline()) return { error: offline };
  // A phone may have refused its key as the app was started: then nobody knows yet what was done before.
  await inTime(deeds.takeOver(), 5000).catch(() => {});
  const earlier = canRepeat ? undefined : deeds.earlier(key);
  if (earlier) {
    if (!(await mayRepeat(key))) return undefined;
    if (await isOffline()) return { error: offline };
  }
  return logouts === logoutCount() ? begin() : undefined;
}

const offline: RequestError = { message: 'You are offline. Nothing was sent.', kind: 'unanswered' };

/** The way of one request: noted in the book, sent, and told to the store and to who has asked. */
async function run<Args extends unknown[], Sent extends object, Reply extends object, Kept>(
  row: RequestRow<Args, Sent, Reply, Kept, string>,
  args: Args,
  dispatch: Dispatch,
  isNewest: () => boolean,
  placed: Placed = {},
): Running<Kept> {
  const { types, done, isAside, unclear = unclearTransaction } = row;
  const begun = Date.now();
  const member = currentMember();
  const logouts = logoutCount();
  // What a visitor does for good, such as a registration, belongs to no session that ends meanwhile.
  const isThere = () => Boolean(done && !member) || logouts === logoutCount();
  const start = () => dispatch({ type: types.start });
  if (!row.fieldsFirst) start();
  // Before the fields are there, too: an upload takes its time, and the member may leave meanwhile.
  const entry = done || row.unclear ? enterInBook({ ...row, unclear }, placed, isThere) : undefined;

  /** Tells the store. What is done for good counts, whoever has left, and whatever was asked since. */
  const tell = (actions: readonly UnknownAction[], isDone: boolean) => {
    // The slot is a newer start's by then: an answer to an older question must not pass for its own.
    const overtaken = !isNewest();
    if (!isThere() && !overtaken) dispatch({ type: types.failed, error: {}, late: true });
    for (const action of isDone || (isThere() && !overtaken) ? actions : []) {
      dispatch(!isThere() ? leftBehind(member, action) : overtaken ? { ...action, overtaken } : action);
    }
    if (entry) dispatch({ type: DEED_ENDED });
  };

  if (done) await inTime(deeds.kept(), 2000);
  const heard = await send(row, args, {
    isThere,
    onFields: () => row.fieldsFirst && start(),
    onAnswer(kept, reply) {
      tell(row.onSuccess?.(kept, reply) ?? [{ type: types.success, data: kept }], Boolean(done));
      entry?.succeed(kept, reply);
      // After its own end, which it may settle: nobody is asked about that any more. Once its member has left, it would be the
      // next one's.
      const found = isThere() && row.tellsOf?.(kept, args);
      for (const each of found || []) deeds.find(each, begun);
      return { reply: kept, done: done && (() => done(kept, args)) };
    },
  });
  const deed = placed.words && { words: placed.words, begun };
  if ('reply' in heard) return isThere() ? { ...heard, deed, isAside } : undefined;
  const error = entry ? await entry.fail(heard) : heard.error;
  tell(row.onFailure?.(error) ?? [{ type: types.failed, error }], false);
  if (!isThere()) return undefined;
  return { error, done: done && (() => {}), deed: deed && { ...deed, doubt: entry?.doubt() }, isAside };
}
