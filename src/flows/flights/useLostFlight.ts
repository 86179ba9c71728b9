import type { RequestError } from '../../api/RequestError';
import { NavigationService } from '../../navigation/NavigationService';
import type { Route } from '../../navigation/routes';
import { useErrorHandler } from '../../store/reportError';

export const flightGone = 'FLIGHT IS NO LONGER AVAILABLE PLEASE SEARCH ANOTHER FLIGHT';
export const sessionExpired = 'BOOKING SESSION HAS EXPIRED. PLEASE SEARCH AGAIN.';

/** Tells a failure, and leads back to the search, as it was filled, if the server says that nothing else helps. */
export function useLostFlight(search: Route, lost: string) {
  const handleError = useErrorHandler();
  return (error: RequestError) => {
    handleError(error);
    if (error.message === lost) NavigationService.navigate(...search);
  };
}
