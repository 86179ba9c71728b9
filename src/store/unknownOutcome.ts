import type { RequestError } from '../api/RequestError';
import type { Unclear } from './sayings';

interface UnknownOutcome extends RequestError, Unclear {
  message: string;
}

const code = 'E_OUTCOME_UNKNOWN';

export const isOutcomeUnknown = (error: RequestError): error is UnknownOutcome => error.code === code;

/** How it is told that nobody knows how something ended. */
export const outcomeUnknown = (unclear: Unclear): UnknownOutcome => ({
  ...unclear,
  code,
  kind: 'unanswered',
});
