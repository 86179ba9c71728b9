import { featureStack, routesOf } from '../../components/stack/featureStack';
import { flightRoutes } from '../../flows/flights/routes';
import type { DomesticRoutes } from './routes';

export { domestic } from './reducer';

const title = 'Domestic Flight';

const flights = async () => (await import('./flights')).screens;

export const DomesticNavigator = featureStack<DomesticRoutes>({
  Domestic: { title, screen: () => import('./components/Domestic') },
  ...routesOf('', title, flights, {
    ...flightRoutes,
    SearchFlight: 'SearchFlight',
    FlightReturn: 'FlightReturn',
  }),
  ...routesOf('Domestic', title, flights, { Receipt: 'Success', IssueTicket: 'IssueTicket' }),
});
