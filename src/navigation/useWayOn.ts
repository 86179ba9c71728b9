import { NavigationService } from './NavigationService';
import type { Plain, Route } from './routes';
import { useParams } from './useParams';

/**
 * The way on from a page that ends a flow. One whose answer came late lies over something else, with which the member
 * goes on.
 */
export function useWayOn(...home: Route) {
  const { late } = useParams<Plain>();
  return {
    late,
    leave: () => {
      if (late) NavigationService.uncover();
      else NavigationService.navigate(...home);
    },
  };
}
