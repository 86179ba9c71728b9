import { featureStack } from '../../components/stack/featureStack';
import type { InternationalRoutes } from './routes';

export { international } from './reducer';

const title = 'International Flight';

export const InternationalNavigator = featureStack<InternationalRoutes>({
  International: { title, screen: () => import('./components/International') },
  BookFlight: { title, screen: flight('SearchFlight') },
  FlightResults: { title, screen: flight('FlightResults') },
  FlightSummary: { title, screen: flight('FlightSummary') },
  PassengerDetails: { title, screen: flight('PassengerDetails') },
  ReviewPassenger: { title, screen: flight('ReviewPassengerDetails') },
  OtherPassengerDetails: { title, screen: flight('OtherPassengerDetails') },
  ReviewContactDetails: { title, screen: flight('ReviewContactDetails') },
  FlightPayment: { title, screen: flight('FlightPayment') },
  FinalContactDetails: { title, screen: flight('FinalContactDetails') },
  FinalPassengerDetails: { title, screen: flight('FinalPassengerDetails') },
  InternationalSuccess: { headerShown: false, screen: flight('FlightSuccess') },
  Markup: { title, screen: flight('Markup') },
  InternationalIssueTicket: { title, screen: flight('IssueTicket') },
});

function flight(name: keyof typeof import('./flights')) {
  return async () => ({ default: (await import('./flights'))[name] });
}
