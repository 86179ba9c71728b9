/** Why a request failed: always plain data, so that it can be stored, and shown, and holds no request. */
export interface RequestError {
  code?: string | number;
  message?: string;
  data?: unknown;
  /** Nobody can tell whether the server acted: no answer, an unreadable one, or a fault of the server. */
  unanswered?: boolean;
}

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

/** What a refusal says that came without a word. */
export const unexplained = 'The server refused this, and gave no reason.';

/** Makes a plain record of anything caught; a client's own error object would carry the request along. */
export function toRequestError(caught: unknown): RequestError {
  if (caught instanceof Error) return { message: caught.message };
  if (typeof caught === 'object' && caught !== null) return caught;
  return { message: String(caught) };
}
