import type { Dispatch, Reducer, UnknownAction } from '@reduxjs/toolkit';

import { isSessionLost, networkFailure, toRequestError, type RequestError } from '../api/RequestError';
import { inTime, serverPatience } from '../inTime';
import type { Route } from '../navigation/routes';
import { pageStays } from '../platform/pageStays';
import { Deed, oneOfAName, type Wish } from './deeds';
import { leftBehind, slot, type RequestState, type RequestTypes, type SlotOptions } from './reducers';
import { startRunning } from './running';
import { currentMember, logoutCount } from './session';
import { markUnderway } from './underway';

/** One request of the app: from its row come its action types, its action creator and its slot. */
export interface RequestRow<
  Args extends unknown[],
  Sent extends object,
  Reply extends object,
  Kept,
  Slot extends string,
> extends SlotOptions {
  types: RequestTypes;
  /** The slice's key for this request. */
  slot?: Slot;

  /** What travels, in this order. An upload belongs here too: if it fails, nothing was asked for yet. */
  fields: (...args: Args) => Sent | Promise<Sent>;
  /** Builds the fields before the start is announced. */
  fieldsFirst?: boolean;
  /** How it travels: `action`, `post`, `get`, or a road of its own. It throws whatever is no success. */
  via: (sent: Sent, isForGood: boolean, ...args: Args) => Promise<Reply>;

  /**
   * What the store keeps: never a password, a signature, a typed code or a session token. Without it, the whole reply,
   * which holds what `via` says of it.
   */
  keep?: (reply: Reply, sent: Sent, ...args: Args) => Kept;
  /** The actions that tell the store a success, where it isn't one with the kept part under `data`. */
  onSuccess?: (kept: Kept, reply: Reply) => UnknownAction[];
  /** The actions that tell it a failure, where it isn't one with the failure under `error`. */
  onFailure?: (error: RequestError) => UnknownAction[];

  /**
   * Only for what must not happen twice: money that moves, and whatever comes into being. Names the receipt, or says what
   * was done. `useRequest` calls it wherever the member is by then.
   */
  done?: (kept: Kept, args: NoInfer<Args>) => Route | void;
  /** What a member reads who had signed out by then, where the server's yes isn't the end of it. */
  unseen?: (kept: Kept) => Unclear | undefined;
  /**
   * Names it by what the server acts on, in its plain form, such as the number of a remittance. One of a name runs at a
   * time, whatever else is said of it.
   */
  deed?: (...args: Args) => unknown;
  /** However often it is asked for, the server does it once: after a lost answer it may be asked for again. */
  canRepeat?: boolean;
  /** It is done on the way, as a client's registration is: what else was entered around it stays. */
  isAside?: boolean;
  /**
   * What no clear answer means then, and where the member can look. Without it, both are told as for money. A question
   * between two steps of what is for good has it, too: who leaves meanwhile must hear that the rest is open.
   */
  unclear?: Unclear;
}

export interface Unclear {
  message: string;
  look?: { label: string; route: Route };
}

/** What became of a request, for the one who asked. */
export type Outcome<Kept> = (
  { reply: Kept; error?: undefined } | { reply?: undefined; error: RequestError }
) & {
  /** Tells a success that is for good, or names the receipt that does. */
  done?: () => Route | void;
  /** It is done for good, or may be: the flow that led to it has ended, or only the step. */
  over?: 'flow' | 'step';
};

type End<Kept> = Outcome<Kept> | undefined;

/** A request that runs. It never rejects, and brings nothing after a logout. */
export type Running<Kept> = Promise<End<Kept>>;

/** What a screen asks for by `useRequest`: it may wait for something else before what is for good begins. */
export type Answer<Kept> = Running<Kept> | Deed<End<Kept>> | Promise<End<Kept> | Deed<End<Kept>>>;

/** What a feature's `useActions` gives for a request: it can be asked whether it runs, too. */
export interface Action<Args extends unknown[], Reply> {
  (...args: Args): Answer<Reply>;
  types: RequestTypes;
}

export interface RequestCreator<Args extends unknown[], Kept, Slot extends string, Started = Running<Kept>> {
  (...args: Args): (dispatch: Dispatch) => Started;
  types: RequestTypes;
  slot?: Slot;
  reducer: Reducer<RequestState<Kept>>;
}

export type DeedCreator<Args extends unknown[], Kept, Slot extends string> = RequestCreator<
  Args,
  Kept,
  Slot,
  Deed<End<Kept>>
>;

interface UnknownOutcome extends RequestError, Unclear {
  message: string;
}

const unknownOutcome = 'E_OUTCOME_UNKNOWN';

export const isOutcomeUnknown = (error: RequestError): error is UnknownOutcome =>
  error.code === unknownOutcome;

/** How it is told that nobody knows how something ended. */
export const outcomeUnknown = (unclear: Unclear): UnknownOutcome => ({
  ...unclear,
  code: unknownOutcome,
  kind: 'unanswered',
});

export const inReports: Unclear['look'] = { label: 'View Reports', route: ['ReportNavigator'] };

const unclearTransaction: Unclear = {
  message:
    'We could not confirm whether this transaction went through. ' +
    'Please check your balance and Reports before you try again.',
  look: inReports,
};

/** The three steps of a request, named after its operation. */
export function steps(operation: string, start = '_LOADING', failed = '_FAILED'): RequestTypes {
  return { start: operation + start, success: `${operation}_SUCCESS`, failed: operation + failed };
}

/** What is for good must have a name. */
export function request<
  Args extends unknown[],
  Sent extends object,
  Reply extends object,
  Kept = Reply,
  Slot extends string = never,
>(
  row: RequestRow<Args, Sent, Reply, Kept, Slot> & { deed: (...args: Args) => unknown },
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
export function request<
  Args extends unknown[],
  Sent extends object,
  Reply extends object,
  Kept,
  Slot extends string,
>(
  row: RequestRow<Args, Sent, Reply, Kept, Slot>,
): RequestCreator<Args, Kept, Slot, Running<Kept> | Deed<End<Kept>>> {
  let starts = 0;
  const start = (args: Args, dispatch: Dispatch, about?: string, onOver?: OnOver) => {
    const number = ++starts;
    return run(row, args, dispatch, () => number === starts, about, onOver).finally(startRunning(row.types));
  };
  const once = row.deed && oneOfAName<Args, End<Kept>, Outcome<Kept>['over']>(row.deed, overOf(row));
  const creator =
    (...args: Args) =>
    (dispatch: Dispatch) =>
      once
        ? new Deed(
            (wish: Wish) =>
              once(args, wish, (onOver) =>
                start(args, dispatch, wish.about, row.canRepeat ? undefined : onOver),
              ),
            row.isAside,
          )
        : start(args, dispatch);
  return Object.assign(creator, { types: row.types, slot: row.slot, reducer: slot<Kept>(row.types, row) });
}

type OnOver = (unclear?: RequestError) => void;

interface Told {
  isForGood?: boolean;
  /** What a member who has left will read of it. Without it, nobody knows how it ended. */
  end?: RequestError;
}

async function run<
  Args extends unknown[],
  Sent extends object,
  Reply extends object,
  Kept,
  Slot extends string,
>(
  row: RequestRow<Args, Sent, Reply, Kept, Slot>,
  args: Args,
  dispatch: Dispatch,
  isNewest: () => boolean,
  about?: string,
  onOver?: OnOver,
): Running<Kept> {
  const { types, done } = row;
  const isMarked = done || row.unclear;
  const over = done && overOf(row);
  const logouts = logoutCount();
  const whose = currentMember();
  // What a visitor does for good, such as a registration, belongs to no session that ends meanwhile.
  const isVisitors = done && !whose;
  const hasLeft = () => !isVisitors && logouts !== logoutCount();
  const unclear = outcomeUnknown(row.unclear ?? unclearTransaction);
  let endMark = (_isTold: boolean, _end?: RequestError) => {};
  let isSent = false;

  /** Tells the store, and whether the member is still there to be told. */
  const tell = (actions: UnknownAction[], { isForGood = false, end }: Told) => {
    const isLate = hasLeft();
    // The slot is a newer start's by now: an answer to an older question must not pass for its own.
    const overtaken = !isNewest();
    if (isLate && !overtaken) dispatch({ type: types.failed, error: {}, late: true });
    if (isLate && isForGood) actions.forEach((action) => dispatch(leftBehind(whose, action)));
    if (!isLate && (!overtaken || isForGood)) {
      actions.forEach((action) => dispatch(overtaken ? { ...action, overtaken } : action));
    }
    // Who has left hears of it at the next sign-in.
    endMark(!isLate, end);
    return !isLate;
  };

  try {
    if (!row.fieldsFirst) dispatch({ type: types.start });
    // Before the fields are there, too: an upload takes its time, and the member may leave meanwhile.
    if (isMarked) endMark = markUnderway(dispatch, unclear, about);
    const sent = await answered(Promise.resolve(row.fields(...args)));
    if (row.fieldsFirst) dispatch({ type: types.start });
    // What a member has asked for isn't done behind a closed door.
    if (hasLeft()) throw left;
    isSent = true;
    const reply = await answered(row.via(sent, Boolean(done), ...args));
    const kept = keptOf(row, reply, sent, args);
    onOver?.();
    const isThere = tell(row.onSuccess?.(kept, reply) ?? [{ type: types.success, data: kept }], {
      isForGood: Boolean(done),
      end: done && { ...unclear, ...(row.unseen?.(kept) ?? accepted) },
    });
    return isThere ? { reply: kept, done: done && (() => done(kept, args)), over } : undefined;
  } catch (caught) {
    const failure = toRequestError(caught);
    const isUnanswered = isSent && failure.kind === 'unanswered';
    if (isMarked && isUnanswered) await pageStays();
    const isUnclear = done && isUnanswered;
    const error = isUnclear ? withWords(unclear, failure) : failure;
    if (isUnclear) onOver?.(unclear);
    const isThere = tell(row.onFailure?.(error) ?? [{ type: types.failed, error }], {
      // Its code may mean the session that has ended.
      end: isUnclear ? error : done && { message: (isSessionLost(error) ? left : error).message },
    });
    return isThere ? { error, done: done && (() => {}), over: isUnclear ? over : undefined } : undefined;
  }
}

/** Why it failed may be known, though not whether. */
const withWords = (unclear: UnknownOutcome, { said }: RequestError) =>
  said ? { ...unclear, message: `${unclear.message}\n\nThe server said: ${said}` } : unclear;

const overOf = ({ isAside }: { isAside?: boolean }) => (isAside ? 'step' : 'flow');

function keptOf<Args extends unknown[], Sent extends object, Reply extends object, Kept, Slot extends string>(
  row: RequestRow<Args, Sent, Reply, Kept, Slot>,
  reply: Reply,
  sent: Sent,
  args: Args,
): Kept;
function keptOf(
  { keep }: { keep?: (...answer: unknown[]) => unknown },
  reply: unknown,
  sent: object,
  args: unknown[],
) {
  return keep ? keep(reply, sent, ...args) : reply;
}

const accepted: Unclear = { message: 'This was accepted after you had signed out.' };

const left: RequestError = { message: 'This was not sent, since you had signed out.' };

async function answered<Result extends object>(step: Promise<Result>) {
  const result = await inTime(step, serverPatience);
  if (result === undefined) throw networkFailure;
  return result;
}
