import type { RequestError } from '../../api/RequestError';
import { NavigationService } from '../../navigation/NavigationService';
import type { Route } from '../../navigation/routes';
import { useErrorHandler } from '../../store/reportError';

/** Tells a failure, and leads back to the search, as it was filled, if nothing else helps. */
export function useLostFlight(search: Route) {
  const handleError = useErrorHandler();
  return (error: RequestError) => {
    handleError(error);
    if (error.kind === 'flightLost') NavigationService.navigate(...search);
  };
}
