import { unexplained, type RequestError } from '../api/RequestError';
import { showAlert } from '../platform/alert';
import { isRefusal, useErrorHandler } from './reportError';

/** Says a refusal under a plainer title than the common alert, which tells the rest. */
export function useShowError(title = 'Error') {
  const handleError = useErrorHandler();
  return (error: RequestError) =>
    isRefusal(error) ? showAlert(title, error.message || unexplained) : handleError(error);
}
