import type { Dispatch, Reducer, UnknownAction } from '@reduxjs/toolkit';

import {
  isSessionLost,
  networkFailure,
  toRequestError,
  unclearAnswer,
  type RequestError,
} from '../api/RequestError';
import { inTime, serverPatience } from '../inTime';
import type { Route } from '../navigation/routes';
import { isBehind } from '../platform/isBehind';
import { isOffline } from '../platform/network';
import { pageStays } from '../platform/pageStays';
import { deeds, nameOf, type Deed, type DeedName, type Next, type Unclear } from './deeds';
import { mayRepeat } from './mayRepeat';
import { receiptWords } from './receiptWords';
import { saying } from './sayings';
import {
  DEED_ENDED,
  leftBehind,
  slot,
  type RequestState,
  type RequestTypes,
  type SlotOptions,
} from './reducers';
import { balanceIn, currentMember, logoutCount } from './session';

/** What is not as for other deeds. */
interface DeedOptions {
  /** It harms nobody when it is done twice: nobody is asked before. */
  canRepeat?: boolean;
  /** Its screen follows what becomes of it: only one that runs, or may have been done, is asked about. */
  isFollowed?: boolean;
  /** It is done on the way, as a client's registration is: what else was entered around it stays. */
  isAside?: boolean;
}

/** One request of the app: from its row come its action types, its action creator and its slot. */
export interface RequestRow<
  Args extends unknown[],
  Sent extends object,
  Reply extends object,
  Kept,
  Slot extends string,
>
  extends SlotOptions, DeedOptions {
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
  /** What is left to do then: said to who hasn't seen its end, and before the like of it is done once more. */
  next?: (kept: Kept) => Next | undefined;
  /** What a member reads who hasn't seen its end, where the server's yes and its numbers don't say it. */
  unseen?: (kept: Kept) => Unclear | undefined;
  /** Says what it is, as its member calls it: the service, whom it is for, how much. */
  deed?: (...args: Args) => DeedName;
  /** Names the deed of which its answer tells how it stands: nobody needs to be asked about that one then. */
  tellsOf?: (kept: Kept) => DeedName | undefined;
  /**
   * What no clear answer means then, and where the member can look. Without it, both are told as for money. A question
   * between two steps of what is for good has it, too: who leaves meanwhile must hear that the rest is open.
   */
  unclear?: Unclear | ((...args: Args) => Unclear);
}

/** What became of a request, for the one who asked. */
export type Outcome<Kept> = (
  { reply: Kept; error?: undefined } | { reply?: undefined; error: RequestError }
) & {
  /** Tells a success that is for good, or names the receipt that does. */
  done?: () => Route | void;
  /** what was asked for that can't be undone, and when */
  deed?: Pick<Deed, 'words' | 'begun'>;
  /** It was done on the way: what else was entered around it stays. */
  isAside?: boolean;
};

type End<Kept> = Outcome<Kept> | undefined;

/**
 * Something that is for good, and hasn't begun: `useRequest` alone places it, from a screen. It may be handed over as late
 * as one likes.
 */
export class Order<Kept> {
  constructor(readonly place: (screen?: string) => Running<Kept>) {}
}

/** A request that runs. It never rejects, and brings nothing after a logout. */
export type Running<Kept> = Promise<End<Kept>>;

/** What a screen asks for by `useRequest`: it may wait for something else before what is for good begins. */
export type Answer<Kept> = Running<Kept> | Order<Kept> | Promise<End<Kept> | Order<Kept>>;

export interface RequestCreator<Args extends unknown[], Kept, Slot extends string, Started = Running<Kept>> {
  (...args: Args): (dispatch: Dispatch) => Started;
  types: RequestTypes;
  slot?: Slot;
  reducer: Reducer<RequestState<Kept>>;
}

export interface DeedCreator<Args extends unknown[], Kept, Slot extends string>
  extends RequestCreator<Args, Kept, Slot, Order<Kept>>, DeedOptions {
  /** how its member calls such an order */
  deed: (...args: Args) => DeedName;
}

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

const unclearTransaction = saying({
  message:
    'We could not confirm whether this transaction went through. ' +
    'Please check your balance and Reports before you try again.',
  look: inReports,
});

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
): RequestCreator<Args, Kept, string, Running<Kept> | Order<Kept>> & Pick<typeof row, 'deed'> {
  let starts = 0;
  const start = (args: Args, dispatch: Dispatch, deed?: Named) => {
    const number = ++starts;
    return run(row, args, dispatch, () => number === starts, deed);
  };
  const placed = new Map<string, Running<Kept>>();
  const creator =
    (...args: Args) =>
    (dispatch: Dispatch) => {
      const { deed } = row;
      if (!deed) return start(args, dispatch);
      return new Order<Kept>((screen) => {
        const order = JSON.stringify([logoutCount(), screen, args]);
        // A second tap joins the first.
        const joined = placed.get(order);
        if (joined) return joined;
        const { key, keys, what, wallet = 0, ...called } = deed(...args);
        const name = nameOf({ key, keys, what, ...called });
        const words = { ...called, balance: row.unclear ? undefined : balanceIn(wallet) };
        const end = unlessRepeated(name, row.canRepeat, () => start(args, dispatch, { name, words, screen }));
        placed.set(order, end);
        end.finally(() => placed.delete(order));
        return end;
      });
    };
  const { types, deed, unclear, canRepeat, isFollowed, isAside } = row;
  if (typeof unclear === 'object') saying(unclear);
  const told = { deed, canRepeat, isFollowed, isAside };
  return Object.assign(creator, { types, slot: row.slot, reducer: slot<Kept>(types, row), ...told });
}

type Named = Pick<Deed, 'name' | 'words' | 'screen'>;

/** Begins what can reach a server, and what nobody has asked for a short while ago, unless its member wants it again. */
async function unlessRepeated<Kept>(
  name: string,
  canRepeat: boolean | undefined,
  begin: () => Running<Kept>,
): Running<Kept> {
  const logouts = logoutCount();
  if (await isOffline()) return { error: offline };
  if (!canRepeat && deeds.earlier(name)) {
    if (!(await mayRepeat(name))) return undefined;
    if (await isOffline()) return { error: offline };
  }
  return logouts === logoutCount() ? begin() : undefined;
}

const offline: RequestError = { message: 'You are offline. Nothing was sent.', kind: 'unanswered' };

interface Told {
  isForGood?: boolean;
  end?: Partial<Deed>;
  /** What a member who hasn't seen it will read. Without it, nobody knows how it ended. */
  unseen?: Partial<Deed>;
}

async function run<Args extends unknown[], Sent extends object, Reply extends object, Kept>(
  row: RequestRow<Args, Sent, Reply, Kept, string>,
  args: Args,
  dispatch: Dispatch,
  isNewest: () => boolean,
  named?: Named,
): Running<Kept> {
  const { types, done, isAside } = row;
  const isMarked = done || row.unclear;
  const logouts = logoutCount();
  const whose = currentMember();
  // What a visitor does for good, such as a registration, belongs to no session that ends meanwhile.
  const isVisitors = done && !whose;
  const hasLeft = () => !isVisitors && logouts !== logoutCount();
  const said = typeof row.unclear === 'function' ? row.unclear(...args) : row.unclear;
  const unclear = outcomeUnknown(said ?? unclearTransaction);
  const { message, look } = unclear;
  const begun = Date.now();
  const deed = named && { words: named.words, begun };
  let endDeed = (_end?: Partial<Deed>) => {};
  let isSent = false;

  /** Tells the store, and whether the member is still there to be told. */
  const tell = (actions: UnknownAction[], { isForGood = false, end, unseen }: Told) => {
    const isLate = hasLeft();
    // The slot is a newer start's by now: an answer to an older question must not pass for its own.
    const overtaken = !isNewest();
    if (isLate && !overtaken) dispatch({ type: types.failed, error: {}, late: true });
    if (isLate && isForGood) actions.forEach((action) => dispatch(leftBehind(whose, action)));
    if (!isLate && (!overtaken || isForGood)) {
      actions.forEach((action) => dispatch(overtaken ? { ...action, overtaken } : action));
    }
    if (isMarked) dispatch({ type: DEED_ENDED });
    // Who has left hears of it at the next sign-in. Who is in another app may never come back to this screen.
    const missed = isLate ? { isUnread: true } : isBehind() && { isUnseen: true };
    endDeed({ ...end, ...(missed && { ...missed, ...(unseen ?? { isUnclear: true }) }) });
    return !isLate;
  };

  try {
    if (!row.fieldsFirst) dispatch({ type: types.start });
    // Before the fields are there, too: an upload takes its time, and the member may leave meanwhile.
    if (isMarked) endDeed = deeds.begin({ ...named, begun, member: whose, message, look });
    const sent = await answered(Promise.resolve(row.fields(...args)));
    if (row.fieldsFirst) dispatch({ type: types.start });
    // What a member has asked for isn't done behind a closed door.
    if (hasLeft()) throw left;
    isSent = true;
    const reply = await answered(row.via(sent, Boolean(done), ...args));
    const kept = keptOf(row.keep, reply, sent, ...args);
    const next = row.next?.(kept);
    if (named?.name) deeds.settle(named.name);
    const known = row.tellsOf?.(kept);
    if (known) deeds.forget(nameOf(known), begun);
    const isThere = tell(row.onSuccess?.(kept, reply) ?? [{ type: types.success, data: kept }], {
      isForGood: Boolean(done),
      end: row.isFollowed ? { name: undefined } : { next },
      unseen: done && (row.unseen?.(kept) ?? next ?? receiptWords(Object(reply).data)),
    });
    return isThere ? { reply: kept, done: done && (() => done(kept, args)), deed, isAside } : undefined;
  } catch (caught) {
    const failure = afterOthers(toRequestError(caught), named?.name);
    const isUnanswered = isSent && failure.kind === 'unanswered';
    if (failure.kind === 'declined' && named?.name) deeds.undo(named.name);
    if (isMarked && isUnanswered) await pageStays();
    const isUnclear = done && isUnanswered;
    if (isUnclear && named?.name) deeds.doubt(named.name, { message, look });
    const error = isUnclear ? withWords(unclear, failure) : done ? { ...failure, isForGood: true } : failure;
    const isThere = tell(row.onFailure?.(error) ?? [{ type: types.failed, error }], {
      end: isUnclear ? { isUnclear: true, isUnread: true, message: error.message } : { name: undefined },
      // Its code may mean the session that has ended.
      unseen: isUnclear || !done ? undefined : { message: (isSessionLost(error) ? left : error).message },
    });
    return isThere ? { error, done: done && (() => {}), deed, isAside } : undefined;
  }
}

/** What is declined may have been done by an earlier try, whose end nobody knows: that one has used up its code. */
const afterOthers = (failure: RequestError & { message: string }, name?: string) =>
  failure.kind === 'declined' && name && deeds.isDoubted(name) ? unclearAnswer(failure.message) : failure;

/** Why it failed may be known, though not whether. */
const withWords = (unclear: UnknownOutcome, { said }: RequestError) =>
  said ? { ...unclear, message: `${unclear.message}\n\nThe server said: ${said}` } : unclear;

type Keep<Answer extends unknown[], Kept> = ((...answer: Answer) => Kept) | undefined;

function keptOf<Answer extends unknown[], Kept>(keep: Keep<Answer, Kept>, ...answer: Answer): Kept;
function keptOf(keep: Keep<unknown[], unknown>, ...answer: unknown[]) {
  return keep ? keep(...answer) : answer[0];
}

const left: RequestError = { message: 'This was not sent, since you had signed out.' };

async function answered<Result extends object>(step: Promise<Result>) {
  const result = await inTime(step, serverPatience);
  if (result === undefined) throw networkFailure;
  return result;
}
