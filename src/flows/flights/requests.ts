import type { GenericSchema } from 'valibot';

import { listOf, words, type Carried, type Id } from '../../api/answers';
import { asked } from '../../api/asked';
import type { RequestError } from '../../api/RequestError';
import { signedWithPair, signedWithPassword, signer } from '../../api/signature';
import { meaning, namedAction } from '../../api/transports';
import type { Route } from '../../navigation/routes';
import { holdAlert } from '../../platform/alert';
import { deviceId, ipAddress } from '../../platform/device';
import type { Unclear } from '../../store/sayings';
import { request, steps } from '../../store/request';
import type { makeUseActions } from '../../store/useActions';
import { isRoundTrip, tripName, type AllInfo, type ChosenFlights, type FlightSearch } from './allInfo';
import { legString } from './bookingStrings';
import { inTurn, keepingTurn } from './inTurn';
import { pricingReply, searchIds, transaction, type FlightOption, type SearchResult } from './records';
import type { Booked } from './routes';

/** How one market's requests differ from the other's. */
interface Terms<Name extends string, Slots> {
  name: Name;
  /** the slots whose names the two markets form in their own ways */
  slots: Slots;
  /** The list of tickets is emptied with the search, or with the booking. */
  ticketsReset: 'RESET_ERROR' | 'RESET_ERROR_PROCEED';
  /** names the market in its ticket actions */
  ticketing: 'domestic' | 'intl';
  /** its number among the server's kinds of flights */
  kind: 1 | 2;

  result: GenericSchema<unknown, SearchResult>;
  pricingAction: (provider: string) => string;
  /** how many of a leg's fields a provider wants */
  legFields: (provider: string) => number;
  /** the blanks within long legs, there and back */
  lineBreaks: readonly [string, string];
  fares: (onward: FlightOption, back?: FlightOption) => { onwardPricing: string; returnPricing?: string };
  flightIds?: (
    onward: FlightOption,
    back?: FlightOption,
  ) => { onward_flightid?: Carried; return_flightid?: Carried };
  /** the passengers' text, and what only this market books with */
  booking: (allInfo: AllInfo) => { passenger: string; more?: Record<string, Carried> };
  /** the receipt in the market's stack */
  done: (booked: Booked) => Route;
  /** where a booking can be looked for */
  look: Unclear['look'];
}

/** What a market's screens ask the server. */
export type FlightActions = ReturnType<ReturnType<typeof makeUseActions<ReturnType<typeof flightRequests>>>>;

interface OwnSlots {
  tickets: string;
  fetchMarkup: string;
  updateMarkup: string;
}

/** The requests of a flight market. Fields that are undefined don't travel. */
export function flightRequests<const Name extends string, const Slots extends OwnSlots>(
  terms: Terms<Name, Slots>,
) {
  const { name, slots, ticketing, kind } = terms;
  const market = name.toLowerCase();
  const NAME = name.toUpperCase();
  const type = (operation: string) => `${market}/types/${operation}`;
  const slot = <What extends string>(what: What) => `${name}${what}Response` as const;

  return {
    SearchFlight: request({
      types: steps(type(`${NAME}_SEARCH_FLIGHT`)),
      slot: slot('SearchFlight'),
      resets: [type('RESET_ERROR')],
      fields: async (search: FlightSearch) => ({
        dev_id: deviceId(),
        regcode: signer().regcode,
        actionId: `merged_ticketing_service/search_flights_${market}`,
        origin: search.origin,
        destination: search.destination,
        airline: search.airline,
        leavedate: search.leavedate,
        returndate: search.returndate,
        seatclass: 'A',
        adult: search.adult,
        children: search.children,
        infant: search.infant,
        senior: search.senior,
        SKT: signer().session,
        totalPassenger: search.totalPassenger,
        selectedCabin: search.selectedCabin,
        date_title: search.date_title,
        ...signedWithPair(),
        ip_address: await ipAddress(),
      }),
      // It refuses without a word where no flight was found.
      via: meaning(
        namedAction({ result: terms.result, ...searchIds }),
        ({ message }) => !message && { kind: 'nothing' },
      ),
    }),

    ChooseFlight: inTurn(
      request({
        types: steps(type(`${NAME}_CHOOSE_FLIGHT`)),
        slot: slot('ChooseFlight'),
        resets: [type('RESET_ERROR_CHOOSE')],
        fields: async (chosen: ChosenFlights) => {
          const { param, selected } = chosen;
          const [first, second] = selected;
          const { provider } = first.Pricing;
          const [onward, returning = ''] = selected
            .flatMap(({ ways, Pricing }) =>
              ways.map((way) => ({ way, fields: terms.legFields(Pricing.provider) })),
            )
            .map(({ way, fields }, place) => legString(way, fields, terms.lineBreaks[place] ?? ''));
          return {
            ...asked(terms.pricingAction(provider)),
            requestid: requestId(chosen) ?? '',
            onward,
            return: returning,
            ...terms.fares(first, second),
            flighttype: String(kind),
            adult: param.adult,
            children: param.children,
            infant: param.infant,
            senior: param.senior,
            SKT: signer().session,
            provider,
            ...signedWithPair(),
            ...terms.flightIds?.(first, second),
            ip_address: await ipAddress(),
          };
        },
        via: (sent, isForGood, { param }) =>
          meaning(namedAction(pricingReply(isRoundTrip(param))), lost)(sent, isForGood),
      }),
    ),

    ProceedFlight: keepingTurn(
      request({
        types: steps(type(`${NAME}_PROCEED_FLIGHT`)),
        slot: slot('ProceedFlight'),
        resets: [type('RESET_ERROR_PROCEED')],
        fields: async (allInfo: AllInfo, transpass: string) => {
          const { selected, OtherInfo } = allInfo;
          const { mobileno: phone, emailaddress: email, ...address } = OtherInfo;
          const { passenger, more } = terms.booking(allInfo);
          return {
            ...asked(`merged_ticketing_service/${market}_booking_request`),
            requestid: requestId(allInfo) ?? '',
            phone,
            passenger,
            ...address,
            email,
            provider: selected[0].Pricing.provider,
            ...more,
            SKT: signer().session,
            transpass,
            ...signedWithPassword(transpass),
            ip_address: await ipAddress(),
          };
        },
        via: meaning(namedAction({}), lost),
        keep: ({ data: { M } }) => ({ M }),
        done: (response) => terms.done({ response }),
        deed(allInfo) {
          const { passengerDetails } = allInfo;
          return {
            service: tripName(allInfo),
            whom: passengerDetails.map((one) => `${one.firstname} ${one.lastname}`).join(', '),
            // Whoever corrects a name books for the same person, who takes this flight once, whenever they return.
            keys: passengerDetails.map(({ date }) => [date]),
          };
        },
        unclear: {
          message:
            'We could not confirm whether this booking went through. ' +
            `Please look for it among your ${market} tickets before you book again: ` +
            'they may show it only after some minutes.',
          look: terms.look,
        },
      }),
    ),

    FetchTickets: request({
      types: steps(type(`${NAME}_ISSUE_TICKET`)),
      slot: slots.tickets,
      resets: [type(terms.ticketsReset)],
      fields: () => ({
        ...asked(`qrx_ticketing_service/${ticketing}_booking_transactions`),
        ...signedWithPair(),
      }),
      via: namedAction({ record: listOf(transaction) }),
    }),

    CheckStatus: request({
      types: steps(type(`${NAME}_CHECK_STATUS`)),
      slot: slot('CheckStatus'),
      resets: [type('RESET_ERROR_CHECK')],
      fields: (transactionNumber: Id) => ({
        ...asked(`qrx_ticketing_service/${ticketing}_update_transaction`),
        requestid: transactionNumber,
      }),
      via: namedAction({}),
    }),

    FetchMarkup: request({
      types: steps(type(`FETCH_${NAME}_MARKUP`)),
      slot: slots.fetchMarkup,
      resets: [type('RESET_ERROR')],
      fields: () => ({
        dev_id: deviceId(),
        actionId: 'qrx_ticketing_service/fetch_markup',
        regcode: signer().regcode,
        markup_type: kind,
      }),
      via: namedAction({ MU: words }),
    }),

    UpdateMarkup: request({
      types: steps(type(`UPDATE_${NAME}_MARKUP`)),
      slot: slots.updateMarkup,
      resets: [type('RESET_ERROR_PROCEED')],
      fields: async (markup: string, transpass: string) => ({
        dev_id: deviceId(),
        actionId: 'qrx_ticketing_service/update_markup',
        regcode: signer().regcode,
        markup,
        markup_type: kind,
        transpass,
        ...signedWithPair(),
        ip_address: await ipAddress(),
      }),
      via: namedAction({}),
      keep: ({ code, data }, _sent, markup) => ({ code, data: { ...data, markup } }),
      done: () => holdAlert('Information', 'Markup successfully updated!', [{ text: 'Close' }]),
      deed: () => ({ service: 'Markup' }),
      canRepeat: true,
      isAside: true,
      unclear: {
        message:
          'We could not confirm whether your markup was changed. Please look at it before you change it again.',
      },
    }),
  };
}

const lost = ({ message = '' }: RequestError) =>
  flightLost.includes(message) && ({ kind: 'flightLost' } as const);
const flightLost = [
  'FLIGHT IS NO LONGER AVAILABLE PLEASE SEARCH ANOTHER FLIGHT',
  'BOOKING SESSION HAS EXPIRED. PLEASE SEARCH AGAIN.',
];

/** What the search called itself towards the provider of the first flight. */
const requestId = ({ search, selected: [{ Pricing }] }: ChosenFlights) =>
  Pricing.provider === 'byaheko' ? search.byaheko_RQID : search.RQID;

/** The actions that return a market's slots to their initial state. */
export const resets = (market: 'domestic' | 'international') => ({
  resetError: () => ({ type: `${market}/types/RESET_ERROR` }),
  resetErrorChoose: () => ({ type: `${market}/types/RESET_ERROR_CHOOSE` }),
  resetErrorProceed: () => ({ type: `${market}/types/RESET_ERROR_PROCEED` }),
  resetErrorCheck: () => ({ type: `${market}/types/RESET_ERROR_CHECK` }),
});
