import { unexplained, type RequestError } from '../api/RequestError';
import { isRefusal, tellRefusal, useErrorHandler } from './reportError';

/** Says a refusal under a plainer title than the common alert, which tells the rest. */
export function useShowError(title = 'Error') {
  const handleError = useErrorHandler();
  return (error: RequestError) =>
    isRefusal(error) ? tellRefusal(error, title, error.message || unexplained) : handleError(error);
}
