import type { UnknownAction } from '@reduxjs/toolkit';

import type { Carried } from '../api/answers';
import type { RequestError } from '../api/RequestError';
import type { Route } from '../navigation/routes';
import type { DeedName } from './deedName';
import type { Found } from './deeds';
import type { Receipt } from './receiptWords';
import type { RequestTypes, SlotOptions } from './reducers';
import type { Saying, Unclear } from './sayings';

/** What is not as for other deeds. */
export interface DeedOptions {
  /** It harms nobody when it is done twice: nobody is asked before. */
  canRepeat?: boolean;
  /** Its like is never another order: its member is asked for a day after it was done, and for as long as it is open. */
  isFollowed?: boolean;
  /** It is done on the way, as a client's registration is: what else was entered around it stays. */
  isAside?: boolean;
}

/** What a member reads of a deed where no screen tells it. */
export interface Tellings<Kept> {
  /** Where a partner may hold it until a code comes: under which number it does, and what to do with that. */
  waits?: { under: (kept: Kept) => Carried | false; words: (number: string) => Unclear };
  /** What is left to do then: said to who hasn't seen its end, and before the like of it is done once more. */
  next?: Unclear;
  /** What a member reads who hasn't seen its end, where the server's yes and its numbers don't say it. */
  unseen?: Unclear | ((kept: Kept) => Receipt | undefined);
  /**
   * What no clear answer means then, and where the member can look. Without it, both are told as for money. A question
   * between two steps of what is for good has it, too: who leaves meanwhile must hear that the rest is open.
   */
  unclear?: Saying;
}

/** One request of the app: from its row come its action types, its action creator and its slot. */
export interface RequestRow<
  Args extends unknown[],
  Sent extends object,
  Reply extends object,
  Kept,
  Slot extends string,
>
  extends SlotOptions, DeedOptions, Tellings<Kept> {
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
  /** What its answer tells of deeds. */
  tellsOf?: (kept: Kept, args: NoInfer<Args>) => readonly Found[];

  /** Says what it is, as its member calls it: the service, whom it is for, how much. */
  deed?: (...args: Args) => DeedName;
  /**
   * Only for what must not happen twice: money that moves, and whatever comes into being. Names the receipt, or says what
   * was done. `useRequest` calls it wherever the member is by then.
   */
  done?: (kept: Kept, args: NoInfer<Args>) => Route | void;
}
