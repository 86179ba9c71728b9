import { featureStack } from '../../components/stack/featureStack';
import { oneOf } from '../../components/stack/lazyScreen';
import type { InternationalRoutes } from './routes';

export { international } from './reducer';

const title = 'International Flight';

const flights = async () => (await import('./flights')).screens;

export const InternationalNavigator = featureStack<InternationalRoutes>({
  International: { title, screen: () => import('./components/International') },
  BookFlight: { title, screen: oneOf(flights, 'SearchFlight') },
  FlightResults: { title, screen: oneOf(flights, 'FlightResults') },
  FlightSummary: { title, screen: oneOf(flights, 'FlightSummary') },
  PassengerDetails: { title, screen: oneOf(flights, 'PassengerDetails') },
  ReviewPassenger: { title, screen: oneOf(flights, 'ReviewPassengerDetails') },
  OtherPassengerDetails: { title, screen: oneOf(flights, 'OtherPassengerDetails') },
  ReviewContactDetails: { title, screen: oneOf(flights, 'ReviewContactDetails') },
  FlightPayment: { title, screen: oneOf(flights, 'FlightPayment') },
  FinalContactDetails: { title, screen: oneOf(flights, 'FinalContactDetails') },
  FinalPassengerDetails: { title, screen: oneOf(flights, 'FinalPassengerDetails') },
  InternationalSuccess: { headerShown: false, screen: oneOf(flights, 'FlightSuccess') },
  Markup: { title, screen: oneOf(flights, 'Markup') },
  InternationalIssueTicket: { title, screen: oneOf(flights, 'IssueTicket') },
});
