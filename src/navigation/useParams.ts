import { useRoute, type RouteProp } from '@react-navigation/native';

/** The parameters that this screen was opened with; any may be missing, since anyone can open a route. */
export function useParams<Params extends object>(): Partial<Params> {
  return useRoute<RouteProp<{ route: Partial<Params> | undefined }, 'route'>>().params ?? {};
}
