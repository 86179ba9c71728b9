import type { ComponentType } from 'react';

import { useDraft } from '../../forms/Draft';
import { draft, drafts } from '../../store/draft';
import { blankCustomer } from './allInfo';
import { FlightPayment } from './booking/FlightPayment';
import { FlightSuccess } from './booking/FlightSuccess';
import { FlightSummary } from './booking/FlightSummary';
import { OtherPassengerDetails } from './booking/OtherPassengerDetails';
import { PassengerDetails } from './booking/PassengerDetails';
import { ReviewContactDetails, ReviewPassengerDetails } from './booking/reviews';
import type { Market, MarketTerms } from './Market';
import { Markup } from './markup/Markup';
import { blankPassenger } from './passengers';
import { SearchFlight } from './search/SearchFlight';
import { IssueTicket } from './tickets/IssueTicket';

export { FinalContactDetails, FinalPassengerDetails } from './booking/reviews';

/** The screens that a market has in common with the other. Its stack registers them under its own routes. */
export function flightScreens(terms: MarketTerms) {
  const passengers = drafts(blankPassenger);
  const customer = draft(blankCustomer);
  const of = (Screen: ComponentType<{ market: Market }>) =>
    function FlightScreen() {
      const market = {
        ...terms,
        passengers: useDraft(passengers),
        customer: useDraft(customer),
        requests: terms.useRequests(),
      };
      return <Screen market={market} />;
    };
  return {
    SearchFlight: of(SearchFlight),
    FlightSummary: of(FlightSummary),
    PassengerDetails: of(PassengerDetails),
    ReviewPassengerDetails: of(ReviewPassengerDetails),
    OtherPassengerDetails: of(OtherPassengerDetails),
    ReviewContactDetails: of(ReviewContactDetails),
    FlightPayment: of(FlightPayment),
    FlightSuccess: of(FlightSuccess),
    Markup: of(Markup),
    IssueTicket: of(IssueTicket),
  };
}
