import type { Dispatch, Reducer, UnknownAction } from '@reduxjs/toolkit';

import { networkFailure, toRequestError, unreadableAnswer, type RequestError } from '../api/RequestError';
import { replyWithoutBody } from '../api/RestRequest';
import { slot, type RequestState, type RequestTypes, type SlotOptions } from './reducers';
import { logoutCount } from './session';

/** One request of the app: from its row come its action types, its action creator and its slot. */
export interface RequestRow<
  Args extends unknown[],
  Sent extends object,
  Reply,
  Kept,
  Slot extends string,
> extends SlotOptions {
  types: RequestTypes;
  /** The slice's key for this request. */
  slot?: Slot;

  /** What travels, in this order. */
  fields: (...args: Args) => Sent | Promise<Sent>;
  /** Builds the fields before the start is announced. */
  fieldsFirst?: boolean;
  /** How it travels: `action`, `post`, `get`, or a road of its own such as an upload before the post. */
  via: (sent: Sent, ...args: Args) => Promise<Reply>;
  /**
   * Money moves with this request: without a clear answer, nobody may simply try again. Its row tells a failure
   * by `afterFailure`, since the member may have left the screen that would.
   */
  movesMoney?: boolean;

  /** What the store keeps: never a password, a signature, a typed code or a session token. */
  keep: (reply: Reply, sent: Sent, ...args: Args) => Kept;
  /** The actions that tell a success, where it isn't one with the kept part under `data`. */
  onSuccess?: (kept: Kept, reply: Reply) => UnknownAction[];
  /** The actions that tell a failure, where it isn't one with the failure under `error`. */
  onFailure?: (error: RequestError) => UnknownAction[];

  /** What follows a success: navigation or an alert. It can't turn the success into a failure. */
  then?: (kept: Kept, ...args: Args) => void;
  /** What follows a failure, beside what the screen shows of it. */
  afterFailure?: (error: RequestError, dispatch: Dispatch) => void;
}

export interface RequestCreator<Args extends unknown[], Kept, Slot extends string> {
  /** The bound creator's promise settles when the request has ended, whichever way. */
  (...args: Args): (dispatch: Dispatch) => Promise<void>;
  slot?: Slot;
  reducer: Reducer<RequestState<Kept>>;
}

export const outcomeUnknown: RequestError = {
  code: 'E_OUTCOME_UNKNOWN',
  message:
    'We could not confirm whether this transaction went through. ' +
    'Please check your balance and Reports before you try again.',
  unanswered: true,
};

/** The three steps of a request, named after its operation. */
export function steps(operation: string, start = '_LOADING', failed = '_FAILED'): RequestTypes {
  return { start: operation + start, success: `${operation}_SUCCESS`, failed: operation + failed };
}

/** Keeps a whole reply: for replies that hold no secret. */
export const whole = <Reply>(reply: Reply) => reply;

export function request<
  Args extends unknown[],
  Sent extends object,
  Reply,
  Kept,
  Slot extends string = never,
>(row: RequestRow<Args, Sent, Reply, Kept, Slot>): RequestCreator<Args, Kept, Slot> {
  let starts = 0;
  const start = (args: Args, dispatch: Dispatch) => {
    const number = ++starts;
    return run(row, args, dispatch, () => number === starts);
  };
  const send = row.movesMoney ? oneAtATime(start) : start;
  const creator =
    (...args: Args) =>
    (dispatch: Dispatch) =>
      send(args, dispatch);
  return Object.assign(creator, { slot: row.slot, reducer: slot<Kept>(row.types, row) });
}

/** However often a button is pressed: while the member's money moves, a further start joins the first. */
function oneAtATime<Args extends unknown[]>(start: (...args: Args) => Promise<void>) {
  const underway = new Map<number, Promise<void>>();
  return (...args: Args) => {
    const login = logoutCount();
    const end = underway.get(login) ?? start(...args).finally(() => underway.delete(login));
    underway.set(login, end);
    return end;
  };
}

async function run<Args extends unknown[], Sent extends object, Reply, Kept, Slot extends string>(
  row: RequestRow<Args, Sent, Reply, Kept, Slot>,
  args: Args,
  dispatch: Dispatch,
  isNewest: () => boolean,
) {
  const { types, movesMoney } = row;
  const logouts = logoutCount();
  const tell = (actions: UnknownAction[]) => {
    // The slot is a newer start's by now: an answer to an older question must not pass for its own.
    if (!isNewest()) return false;
    const isLate = logouts !== logoutCount();
    const end = isLate ? [{ type: types.failed, error: {}, late: true }] : actions;
    end.forEach((action) => dispatch(action));
    return !isLate;
  };

  let underway = false;
  let kept: Kept;
  try {
    if (!row.fieldsFirst) dispatch({ type: types.start });
    const sent = await row.fields(...args);
    if (row.fieldsFirst) dispatch({ type: types.start });
    underway = true;
    const reply = await inTime(row.via(sent, ...args));
    if (movesMoney && reply === replyWithoutBody) throw unreadableAnswer;
    kept = row.keep(reply, sent, ...args);
    if (!tell(row.onSuccess?.(kept, reply) ?? [{ type: types.success, data: kept }])) return;
  } catch (caught) {
    const failure = toRequestError(caught);
    const isUnclear = underway && (failure.unanswered || caught instanceof Error);
    const error = movesMoney && isUnclear ? outcomeUnknown : failure;
    const isTold = tell(row.onFailure?.(error) ?? [{ type: types.failed, error }]);
    if (isTold) followUp(() => row.afterFailure?.(error, dispatch));
    return;
  }
  followUp(() => row.then?.(kept, ...args));
}

const patience = 90_000;

/** A phone that loses its network in the middle of a request may never hear of it again. */
async function inTime<Reply>(reply: Promise<Reply>): Promise<Reply> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const limit = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(networkFailure), patience);
  });
  return Promise.race([reply, limit]).finally(() => clearTimeout(timer));
}

function followUp(step: () => void) {
  try {
    step();
  } catch (error) {
    if (__DEV__) console.error('What follows a request failed:', error);
  }
}
