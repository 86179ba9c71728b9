import { isRoundTrip } from '../../flows/flights/allInfo';
import { internationalPassengerString, pricingString } from '../../flows/flights/bookingStrings';
import { internationalResult } from '../../flows/flights/records';
import { flightRequests, resets } from '../../flows/flights/requests';
import { makeUseActions } from '../../store/useActions';
import { to } from './routes';

const { FetchTickets, FetchMarkup, UpdateMarkup, ...others } = flightRequests({
  name: 'International',
  slots: {
    tickets: 'FetchIssueTicketResponse',
    fetchMarkup: 'FetchMarkupResponse',
    updateMarkup: 'UpdateMarkupResponse',
  },
  ticketsReset: 'RESET_ERROR',
  ticketing: 'intl',
  kind: 1,
  result: internationalResult,
  pricingAction: () => 'merged_ticketing_service/intlpricing_rates_request',
  legFields: (provider) => legFields[provider] ?? 0,
  lineBreaks: [`\n${' '.repeat(20)}`, `\n${' '.repeat(24)}`],
  fares: ({ Pricing }) => ({
    onwardPricing: pricingString(Pricing, Pricing.provider === 'abacus' || Pricing.provider === 'amadeus'),
  }),
  booking: ({ param, passengerDetails, selected: [{ Pricing }], search }) => ({
    passenger: internationalPassengerString(passengerDetails, Pricing.provider, isRoundTrip(param)),
    more: {
      identifier: Pricing.identifier ?? '',
      PHtravelTax: Pricing.PHtravelTax ?? '',
      commission: Pricing.commission ?? '',
      cookie: search.scoot_cookie ?? '',
      visaStatus: search.visaStatus,
    },
  }),
  done: (booked) => to('InternationalSuccess', booked),
  look: { label: 'View Tickets', route: to('InternationalIssueTicket') },
});

/** How much each provider wants to know of a leg; others get none. */
const legFields: Record<string, number> = { via: 8, byaheko: 8, abacus: 11, scoot: 13, amadeus: 14 };

export const requests = {
  ...others,
  FetchIssueTicket: FetchTickets,
  FetchInternationalMarkup: FetchMarkup,
  UpdateInternationalMarkup: UpdateMarkup,
};

export const useActions = makeUseActions({ ...requests, ...resets('international') });
