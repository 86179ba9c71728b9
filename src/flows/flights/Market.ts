import type { ComponentType } from 'react';
import type { ImageSourcePropType } from 'react-native';

import type { Id } from '../../api/answers';
import type { Form, Rules } from '../../forms/Form';
import type { Forms } from '../../forms/Forms';
import type { Route } from '../../navigation/routes';
import type { OwnRoute } from '../../navigation/within';
import type { Answer, Order } from '../../store/request';
import type { AllInfo, ChosenFlights, FlightSearch, OtherInfo } from './allInfo';
import type { Kind, PassengerDetails } from './passengers';
import type {
  BookingTransaction,
  FlightLeg,
  FlightOption,
  PricingReply,
  SearchIds,
  SearchResult,
  Way,
} from './records';
import type { FlightRoutes } from './routes';
import type { SearchForm, SearchValues } from './search/searchForm';
import type { StatusLook } from './tickets/statusLook';

type Ask<Args extends unknown[], Reply> = (...args: Args) => Answer<{ data: Reply }>;

/** What the screens ask the server, under the names that both markets give it. */
interface FlightRequests {
  search: Ask<[FlightSearch], SearchIds & { result: SearchResult }>;
  price: Ask<[ChosenFlights], PricingReply>;
  book: (allInfo: AllInfo, transpass: string) => Order<unknown>;
  fetchTickets: Ask<[], { record: BookingTransaction[] }>;
  checkStatus: Ask<[Id], { M?: string }>;
  fetchMarkup: Ask<[], { MU: string }>;
  updateMarkup: Ask<[string, string], { markup: string }>;
}

interface TripType {
  title: string;
  id: '1' | '2' | '3';
}

export interface Market extends MarketTerms {
  /** What was entered of the passengers and the customer stays while flights are looked for anew. */
  passengers: Forms<PassengerDetails>;
  customer: Form<OtherInfo>;
  requests: FlightRequests;
}

/** All that flights at home and abroad have of their own. The way from the search to the ticket is the same. */
export interface MarketTerms {
  hub: Route;
  /** the search form, to which a lost flight leads back */
  search: Route;
  navigate: (...route: OwnRoute<FlightRoutes>) => void;
  useRequests: () => FlightRequests;

  /** by the search's tabs: "1" one way, "2" there and back, "3" still to come */
  tripTypes: readonly [TripType, ...TripType[]];
  /** A note tells how long a search holds. */
  hasSession: boolean;
  rebookingFee: string;
  airlines: 'domestic' | 'intl';
  /** asks for the two airports */
  Places: ComponentType<{ form: SearchForm }>;
  placeRules: (values: SearchValues) => Rules<SearchValues>[0];
  hasSeniors: boolean;
  nothingFound: string;

  logoOf: (leg: FlightLeg) => ImageSourcePropType | undefined;
  /** what the itinerary tells under each way */
  WayDetails: ComponentType<{ way: Way; option: FlightOption }>;
  needsPassport: (provider: string) => boolean;
  /** who may check baggage in */
  bringsBaggage: (kind: Kind) => boolean;

  tickets: {
    /** the folder of the tickets' pages */
    receipt: string;
    lookOf: (status: string) => StatusLook | undefined;
    timeRows: (times: { departure: string; arrival: string }) => [label: string, time: string][];
  };
  markup: {
    /** how the note ends, which names the market and its limit */
    limit: string;
    /** The label stands above its field, not in it. */
    hasLabelAbove?: boolean;
  };
}
