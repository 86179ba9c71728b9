import { hearOf } from '../faults';

/** Why a request failed: always plain data, so that it can be stored, and shown, and holds no request. */
export interface RequestError {
  code?: string | number;
  message?: string;
  data?: unknown;
  /** Nobody can tell whether the server acted: no answer, an unreadable one, or a fault of the server. */
  unanswered?: boolean;
  /** what the server said of its fault */
  said?: string;
}

export const isSessionLost = ({ code }: RequestError) => code === 'E_UNAUTHORIZED' || Number(code) === 410;

/** One field that the REST server refused; such refusals come as a list. */
export interface FieldError {
  param?: string;
  msg?: string;
}

export const networkFailure: RequestError = { message: 'Network request failed', unanswered: true };

export const unreadableAnswer: RequestError = {
  message: 'The server sent no readable answer. Please try again.',
  unanswered: true,
};

/** The app broke off by itself, such as while it read an answer. */
const appFailure = {
  message: 'The app itself has failed, not the server. Please try again, or start the app anew.',
  unanswered: true,
};

/** What a refusal says that came without a word. */
export const unexplained = 'The server refused this, and gave no reason.';

/**
 * A server's no. Its reason may stand under several names, or in a list of the fields that it refuses. A fault of its own
 * leaves open what it did before, whatever it says.
 */
export function refusal(body: object, status: number): RequestError {
  const said = reasonIn(body);
  if (!(status >= 500)) return { ...body, message: said };
  return { ...body, message: said ?? unreadableAnswer.message, said, unanswered: true };
}

/** Always a text, since pages draw it. */
export function reasonIn(said: unknown): string | undefined {
  if (typeof said === 'string') return said.trim() || undefined;
  if (Array.isArray(said)) return reasonIn(said[0]);
  if (typeof said !== 'object' || said === null) return undefined;
  const { param, msg, responseMsg, M, message, Error, error, errors }: Partial<Record<string, unknown>> = {
    ...said,
  };
  const field = [param, msg].filter(Boolean).join(' ');
  const fields = typeof errors === 'string' ? errors : Object.values(errors ?? {});
  return [responseMsg, field, M, message, Error, error, fields].map(reasonIn).find(Boolean);
}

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
