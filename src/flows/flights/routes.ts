import type { Plain } from '../../navigation/routes';
import type { AllInfo, ChosenFlights, FoundFlights, WithPassengers } from './allInfo';
import type { SearchResult } from './records';

/** A search with what it found. */
export interface Found<Info = FoundFlights> {
  allInfo: Info;
  result: SearchResult;
}

/** The routes that both flight stacks have. */
export interface FlightRoutes {
  FlightResults: Found;
  FlightSummary: { allInfo: ChosenFlights };
  PassengerDetails: { allInfo: ChosenFlights };
  ReviewPassenger: { allInfo: WithPassengers };
  OtherPassengerDetails: { allInfo: WithPassengers };
  ReviewContactDetails: { allInfo: AllInfo };
  FlightPayment: { allInfo: AllInfo };
  FinalContactDetails: { allInfo: AllInfo };
  FinalPassengerDetails: { allInfo: AllInfo };
  Markup: Plain;
}

/** What a booking's receipt shows. */
export interface Booked {
  response: { M?: string };
}
