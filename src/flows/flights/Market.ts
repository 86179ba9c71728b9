import type { ComponentType } from 'react';
import type { ImageSourcePropType } from 'react-native';

import type { Form, Rules } from '../../forms/Form';
import type { Forms } from '../../forms/Forms';
import type { Route } from '../../navigation/routes';
import type { OwnRoute } from '../../navigation/within';
import type { OtherInfo } from './allInfo';
import type { Kind, PassengerDetails } from './passengers';
import type { FlightLeg, FlightOption, Way } from './records';
import type { FlightActions } from './requests';
import type { FlightRoutes } from './routes';
import type { SearchForm, SearchValues } from './search/searchForm';
import type { StatusLook } from './tickets/statusLook';

interface TripType {
  title: string;
  id: '1' | '2' | '3';
}

export interface Market extends MarketTerms {
  /** What was entered of the passengers and the customer stays while flights are looked for anew. */
  passengers: Forms<PassengerDetails>;
  customer: Form<OtherInfo>;
  requests: FlightActions;
}

/** What a step of a booking is given: the booking as far as it has come, too. */
export interface StepProps<Info> {
  market: Market;
  allInfo: Info;
}

/** All that flights at home and abroad have of their own. The way from the search to the ticket is the same. */
export interface MarketTerms {
  hub: Route;
  /** the search form, to which a lost flight leads back */
  search: Route;
  navigate: (...route: OwnRoute<FlightRoutes>) => void;
  useActions: () => FlightActions;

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
