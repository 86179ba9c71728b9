import { featureStack, routesOf } from '../../components/stack/featureStack';
import { flightRoutes } from '../../flows/flights/routes';
import type { InternationalRoutes } from './routes';

export { international } from './reducer';

const title = 'International Flight';

const flights = async () => (await import('./flights')).screens;

export const InternationalNavigator = featureStack<InternationalRoutes>({
  International: { title, screen: () => import('./components/International') },
  ...routesOf('', title, flights, { ...flightRoutes, SearchFlight: 'BookFlight' }),
  ...routesOf('International', title, flights, { Receipt: 'Success', IssueTicket: 'IssueTicket' }),
});
