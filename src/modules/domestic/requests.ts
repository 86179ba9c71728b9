import { domesticPassengerString, pricingString } from '../../flows/flights/bookingStrings';
import { domesticResult, type FlightOption } from '../../flows/flights/records';
import { flightRequests, resets } from '../../flows/flights/requests';
import { makeUseActions } from '../../store/useActions';
import { to } from './routes';

const { FetchTickets, FetchMarkup, UpdateMarkup, ...others } = flightRequests({
  name: 'Domestic',
  slots: {
    tickets: 'FetcIssueTicketResponse',
    fetchMarkup: 'FetchDomesticMarkupResponse',
    updateMarkup: 'UpdateDomesticMarkupResponse',
  },
  ticketsReset: 'RESET_ERROR_PROCEED',
  ticketing: 'domestic',
  kind: 2,
  result: domesticResult,
  pricingAction: (provider) => pricingActions[provider] ?? '',
  legFields: (provider) => (provider === 'abacus' ? 11 : 8),
  lineBreaks: ['\n\t\t\t\t', '\n\t\t\t\t\t'],
  fares: (onward, back) => ({
    onwardPricing: pricingString(onward.Pricing),
    returnPricing: back ? pricingString(back.Pricing) : '',
  }),
  flightIds: (onward, back) => ({
    onward_flightid: flightId(onward),
    return_flightid: back && flightId(back),
  }),
  booking: ({ passengerDetails }) => ({ passenger: domesticPassengerString(passengerDetails) }),
  done: (booked) => to('DomesticSuccess', booked),
  look: { label: 'View Tickets', route: to('DomesticIssueTicket') },
});

const pricingActions: Record<string, string> = {
  via: 'merged_ticketing_service/pricing_rates_request',
  abacus: 'abacus_ticketing_service/pricing_rates_request',
  byaheko: 'qrx_byaheko_service/pricing_rates_request',
};

/** How the flight's provider knows it, if that wants to be told. */
function flightId({ Pricing: { provider }, ways: [[leg]] }: FlightOption) {
  if (provider === 'abacus') return '';
  return provider === 'byaheko' ? (leg.Identifier ?? '') : undefined;
}

export const requests = {
  ...others,
  FetcIssueTicket: FetchTickets,
  FetchDomesticMarkup: FetchMarkup,
  UpdateDomesticMarkup: UpdateMarkup,
};

export const useActions = makeUseActions({ ...requests, ...resets('domestic') });
