import type { ComponentType } from 'react';

import { useDraft } from '../../forms/Draft';
import { withParams } from '../../navigation/withParams';
import { draft, drafts } from '../../store/draft';
import { blankCustomer } from './allInfo';
import { FlightPayment } from './booking/FlightPayment';
import { FlightSuccess } from './booking/FlightSuccess';
import { FlightSummary } from './booking/FlightSummary';
import { OtherPassengerDetails } from './booking/OtherPassengerDetails';
import { PassengerDetails } from './booking/PassengerDetails';
import {
  FinalContactDetails,
  FinalPassengerDetails,
  ReviewContactDetails,
  ReviewPassengerDetails,
} from './booking/reviews';
import type { Market, MarketTerms, StepProps } from './Market';
import { Markup } from './markup/Markup';
import { blankPassenger } from './passengers';
import { SearchFlight } from './search/SearchFlight';
import { IssueTicket } from './tickets/IssueTicket';

/** The screens that a market has in common with the other. Its stack registers them under its own routes. */
export function flightScreens(terms: MarketTerms) {
  const passengers = drafts(blankPassenger);
  const customer = draft(blankCustomer);
  const useMarket = (): Market => ({
    ...terms,
    passengers: useDraft(passengers),
    customer: useDraft(customer),
    requests: terms.useActions(),
  });
  const of = (Screen: ComponentType<{ market: Market }>) =>
    function FlightScreen() {
      return <Screen market={useMarket()} />;
    };
  const step = <Info extends object>(Step: ComponentType<StepProps<Info>>) =>
    withParams(function FlightStep({ allInfo }: { allInfo: Info }) {
      return <Step market={useMarket()} allInfo={allInfo} />;
    }, 'allInfo');
  return {
    SearchFlight: of(SearchFlight),
    FlightSummary: step(FlightSummary),
    PassengerDetails: step(PassengerDetails),
    ReviewPassengerDetails: step(ReviewPassengerDetails),
    OtherPassengerDetails: step(OtherPassengerDetails),
    ReviewContactDetails: step(ReviewContactDetails),
    FlightPayment: step(FlightPayment),
    FinalContactDetails: step(FinalContactDetails),
    FinalPassengerDetails: step(FinalPassengerDetails),
    FlightSuccess: of(FlightSuccess),
    Markup: of(Markup),
    IssueTicket: of(IssueTicket),
  };
}
