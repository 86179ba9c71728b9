import { featureStack } from '../../components/stack/featureStack';
import type { DomesticRoutes } from './routes';

export { domestic } from './reducer';

const title = 'Domestic Flight';

export const DomesticNavigator = featureStack<DomesticRoutes>({
  Domestic: { title, screen: () => import('./components/Domestic') },
  SearchFlight: { title, screen: flight('SearchFlight') },
  FlightResults: { title, screen: flight('FlightResults') },
  FlightReturn: { title, screen: flight('FlightReturn') },
  FlightSummary: { title, screen: flight('FlightSummary') },
  PassengerDetails: { title, screen: flight('PassengerDetails') },
  OtherPassengerDetails: { title, screen: flight('OtherPassengerDetails') },
  ReviewPassenger: { title, screen: flight('ReviewPassengerDetails') },
  ReviewContactDetails: { title, screen: flight('ReviewContactDetails') },
  FlightPayment: { title, screen: flight('FlightPayment') },
  FinalContactDetails: { title, screen: flight('FinalContactDetails') },
  FinalPassengerDetails: { title, screen: flight('FinalPassengerDetails') },
  DomesticSuccess: { headerShown: false, screen: flight('FlightSuccess') },
  Markup: { title, screen: flight('Markup') },
  DomesticIssueTicket: { title, screen: flight('IssueTicket') },
});

function flight(name: keyof typeof import('./flights')) {
  return async () => ({ default: (await import('./flights'))[name] });
}
