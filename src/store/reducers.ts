import type { Reducer, UnknownAction } from '@reduxjs/toolkit';
import type { GenericSchema } from 'valibot';

import type { RequestError } from '../api/RequestError';

export const LOGOUT = 'logout/types/LOGOUT';

/** Something that can't be undone has ended, in whichever way. */
export const DEED_ENDED = 'report/types/ENDED';

/** What was done for good of a member who had signed out by then: it changes only what outlives a session. */
export const LEFT_BEHIND = 'logout/types/LEFT_BEHIND';

export interface LeftBehind {
  member: string;
  success: UnknownAction;
}

export const leftBehind = (member: string, success: UnknownAction): DataAction<LeftBehind> => ({
  type: LEFT_BEHIND,
  data: { member, success },
});

export type Empty = Record<string, never>;

/** Tells a reply or a failure from the empty record that stands for none. */
export function isFilled<Data extends object | string>(value: Data | Empty): value is Data {
  return Object.keys(value).length > 0;
}

/** The slot kept for one kind of request. */
export interface RequestState<Data = unknown> {
  isLoad: boolean;
  /** the last success */
  data: Data | Empty;
  /** the last failure */
  error: RequestError;
}

/** The slot of a request that nobody has made. */
const idle: RequestState<never> = { isLoad: false, data: {}, error: {} };

/** An action that carries a payload; which one is fixed by its type. */
export interface DataAction<Data> extends UnknownAction {
  data?: Data;
  /** It tells of something done for good, while a newer request of its kind is under way. */
  overtaken?: boolean;
}

export interface FailureAction extends UnknownAction {
  error: RequestError;
  /** The request outlived its member's session: it only ends, and changes nothing else. */
  late?: boolean;
}

/** Says what each action type does to a value. Methods, so that a case can name what its action carries. */
interface Cases<Value> {
  [type: string]: { reduce(value: Value, action: UnknownAction): Value }['reduce'];
}

/** The reducer of one value that answers to the listed action types and ignores all others. */
export function on<Value>(initial: Value, cases: Cases<Value>): Reducer<Value> {
  return (value = initial, action) =>
    Object.hasOwn(cases, action.type) ? cases[action.type]!(value, action) : value;
}

// What an action type most often does to a flag or a record.
export const always = () => true;
export const never = () => false;
export const emptied = () => ({});
export const replaced = (_: object, { data = {} }: DataAction<object>) => data;

export interface RequestTypes {
  start: string;
  success: string;
  failed: string;
}

/** Some resets are named that no screen asks for any more: whoever adds one finds them by the servers' own names. */
export interface SlotOptions {
  /** Empties the slot when a request starts; else it keeps the last reply meanwhile. */
  startsFresh?: boolean;
  /** A failure leaves the last reply, for what is asked again and again. */
  keepsLast?: boolean;
  /** Action types that return the slot to its initial state. */
  resets?: readonly string[];
  /** Action types that empty only its `error`. */
  errorResets?: readonly string[];
}

/** What a row needs of the feature that has it, where several share what it asks. */
export interface OwnSlot<Slot extends string> extends SlotOptions {
  types: RequestTypes;
  slot: Slot;
}

/** How most rows of a feature begin: each keeps its answers in a slot of its own, and one reset empties them all. */
export const ownSlots =
  (reset: string) =>
  <Slot extends string>(types: RequestTypes, slot: Slot) => ({ types, slot, resets: [reset] });

/** The reducer of one request slot. */
export function slot<Data>(types: RequestTypes, options: SlotOptions = {}): Reducer<RequestState<Data>> {
  const initial: RequestState<Data> = idle;
  const { startsFresh, keepsLast, resets = [], errorResets = [] } = options;
  return on(initial, {
    ...each(resets, () => initial),
    ...each(errorResets, (state) => ({ ...state, error: {} })),
    [types.start]: (state) => ({ ...(startsFresh ? initial : state), isLoad: true }),
    [types.success]: ({ isLoad }, { data, overtaken }: DataAction<Data>) => ({
      ...initial,
      isLoad: isLoad && Boolean(overtaken),
      data: data ?? {},
    }),
    [types.failed]: (state, action: FailureAction) =>
      action.late
        ? { ...state, isLoad: false }
        : { ...(keepsLast ? state : initial), isLoad: false, error: action.error },
  });
}

/** A slot whose parts stand in their slice under names of their own. */
export function slotParts<Data>(types: RequestTypes, options?: SlotOptions) {
  const reduce = slot<Data>(types, options);
  const initial: RequestState<Data> = idle;
  const part =
    <Part extends keyof RequestState>(name: Part): Reducer<RequestState<Data>[Part]> =>
    (value = initial[name], action) =>
      reduce({ ...initial, [name]: value }, action)[name];
  return { isLoad: part('isLoad'), data: part('data'), error: part('error') };
}

type SliceReducer = (...args: never) => object;

/** What of a slice is written to the phone, and what it must be to be read again. */
type SavedOf<Slice> = {
  readonly [Key in keyof Slice]?:
    | GenericSchema<unknown, Slice[Key]>
    | { readonly [Inner in keyof Slice[Key]]?: GenericSchema<unknown, Slice[Key][Inner]> };
};

/** What of a slice stays when it would end. */
interface Kept<Slice> {
  /**
   * Written to the phone: what a screen shows at the next start, before its new answer is there. Nobody else's data
   * belong there, nor what nobody reads. Another release may have written it: what can't be read any more is left out.
   */
  saved?: SavedOf<Slice>;
  /** It outlives a logout, for the same member's next visit. */
  forMember?: readonly (keyof Slice & string)[];
  /** So does this, for whoever signs in next. */
  forAll?: readonly ForAll<Slice>[];
}

/** Each row of a list knows its member by `regcode`: in a browser, none but their own are written for the next one. */
type ForAll<Slice> = {
  [Key in keyof Slice]: Slice[Key] extends readonly { regcode: string }[]
    ? Key
    : Slice[Key] extends readonly unknown[]
      ? never
      : Key;
}[keyof Slice] &
  string;

/** A slice's reducer with what stays of the slice. All else ends with its session, and with the app. */
export function keeping<Reducer extends SliceReducer>(reducer: Reducer, kept: Kept<ReturnType<Reducer>>) {
  return Object.assign(reducer, { kept });
}

function each<Value>(types: readonly string[], reduce: (value: Value) => Value): Cases<Value> {
  return Object.fromEntries(types.map((type) => [type, reduce]));
}

/** For each row of a request table that has a slot: the slot's name with its reducer. */
type SlotReducers<Requests> = {
  [
    Name in keyof Requests as Requests[Name] extends { slot?: infer Slot extends string } ? Slot : never
  ]: Requests[Name] extends { reducer: infer SlotReducer } ? SlotReducer : never;
};

/** The part of a slice that a table of requests makes. Most slots nobody reads: `useRequest` hands answers to screens. */
export function slotsOf<Requests extends Record<string, { slot?: string; reducer: Reducer }>>(
  requests: Requests,
): SlotReducers<Requests> {
  const owners = Object.values(requests).filter((owner) => owner.slot);
  return Object.fromEntries(owners.map((owner) => [owner.slot, owner.reducer]));
}
