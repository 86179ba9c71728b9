import { hearOf } from '../faults';

/**
 * What a failure means to the app. Codes and words mean something else in each service, so nobody else reads them: its
 * row's `via` says it by `meaning`.
 */
export type FailureKind =
  /** Nobody can tell whether the server acted: no answer, an unreadable one, or a fault of the server. */
  | 'unanswered'
  | 'sessionLost'
  /** There is nothing to list, or to find. */
  | 'nothing'
  /** This device needs a one-time code. */
  | 'codeNeeded'
  /** This device was never activated. */
  | 'notActivated'
  /** The flight can't be had any more: only a new search helps. */
  | 'flightLost'
  /** What has waited for this won't be done any more. */
  | 'declined'
  /** It may wait no more, since it was done already. */
  | 'notHeld';

/** Why a request failed: always plain data, so that it can be stored, and shown, and holds no request. */
export interface RequestError {
  /** none of a plain no */
  kind?: FailureKind;
  code?: string | number;
  message?: string;
  data?: unknown;
  /** the server's words where they don't tell how it ended */
  said?: string;
  /** It refuses what can't be undone: its member must have read that. */
  isForGood?: boolean;
}

export const isSessionLost = ({ kind }: RequestError) => kind === 'sessionLost';

/** One field that the REST server refused; such refusals come as a list. */
export interface FieldError {
  param?: string;
  msg?: string;
}

export const networkFailure: RequestError = { message: 'Network request failed', kind: 'unanswered' };

/** An answer came that doesn't tell what the server did, though it may have words. */
export const unclearAnswer = (said?: string): RequestError => ({
  message: said ?? 'The server sent no readable answer. Please try again.',
  kind: 'unanswered',
  said,
});

export const unreadableAnswer = unclearAnswer();

/** The app broke off by itself, such as while it read an answer. */
const appFailure: RequestError & { message: string } = {
  message: 'The app itself has failed, not the server. Please try again, or start the app anew.',
  kind: 'unanswered',
};

/** What a refusal says that came without a word. */
export const unexplained = 'The server refused this, and gave no reason.';

/** A server's no, with its reason. A fault of the server's own, or a yes beside it, leaves open what was done. */
export function refusal(body: object, said: string | undefined, isOpen: boolean): RequestError {
  if (isOpen) return { ...body, ...unclearAnswer(said) };
  return { ...body, message: said, kind: said && emptyList.test(said) ? 'nothing' : undefined };
}

/** Partners refuse to list nothing. */
const emptyList = /^NO (DATA|MATCH FOUND)$/i;

/**
 * Makes a plain record of anything caught, which always says something. What servers and the network do is thrown as one:
 * an error is a fault of the app.
 */
export function toRequestError(caught: unknown): RequestError & { message: string } {
  if (caught instanceof Error) {
    hearOf(caught);
    return appFailure;
  }
  if (typeof caught !== 'object' || caught === null) return { message: String(caught) };
  const { message }: RequestError = caught;
  return { ...caught, message: message || unexplained };
}
