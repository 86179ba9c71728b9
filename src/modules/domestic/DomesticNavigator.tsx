import { featureStack } from '../../components/stack/featureStack';
import { oneOf } from '../../components/stack/lazyScreen';
import type { DomesticRoutes } from './routes';

export { domestic } from './reducer';

const title = 'Domestic Flight';

const flights = async () => (await import('./flights')).screens;

export const DomesticNavigator = featureStack<DomesticRoutes>({
  Domestic: { title, screen: () => import('./components/Domestic') },
  SearchFlight: { title, screen: oneOf(flights, 'SearchFlight') },
  FlightResults: { title, screen: oneOf(flights, 'FlightResults') },
  FlightReturn: { title, screen: oneOf(flights, 'FlightReturn') },
  FlightSummary: { title, screen: oneOf(flights, 'FlightSummary') },
  PassengerDetails: { title, screen: oneOf(flights, 'PassengerDetails') },
  OtherPassengerDetails: { title, screen: oneOf(flights, 'OtherPassengerDetails') },
  ReviewPassenger: { title, screen: oneOf(flights, 'ReviewPassengerDetails') },
  ReviewContactDetails: { title, screen: oneOf(flights, 'ReviewContactDetails') },
  FlightPayment: { title, screen: oneOf(flights, 'FlightPayment') },
  FinalContactDetails: { title, screen: oneOf(flights, 'FinalContactDetails') },
  FinalPassengerDetails: { title, screen: oneOf(flights, 'FinalPassengerDetails') },
  DomesticSuccess: { headerShown: false, screen: oneOf(flights, 'FlightSuccess') },
  Markup: { title, screen: oneOf(flights, 'Markup') },
  DomesticIssueTicket: { title, screen: oneOf(flights, 'IssueTicket') },
});
