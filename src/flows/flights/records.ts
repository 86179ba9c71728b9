import { array, looseObject, nonEmpty, object, pipe, transform, tupleWithRest } from 'valibot';
import type { InferOutput } from 'valibot';

import {
  amount,
  carried,
  fee,
  id,
  listOf,
  maybe,
  orNothing,
  text,
  words,
  type Answered,
  type Carried,
} from '../../api/answers';
import type { NamedChoice } from '../../components/Options/choices';
import { baggageChoices } from './passengers';

/** What the texts about a leg hold, in this order. Some providers want only the first of it. */
export const legFields = [
  'CarrierID',
  'FlightNumber',
  'Source',
  'Destination',
  'DepartureTimeStamp',
  'ArrivalTimeStamp',
  'Class',
  'FareBasis',
  'ResBookDesigCode',
  'MarketingAirline',
  'OperatingAirline',
  'S_Terminal',
  'D_Terminal',
  'FreeBaggage',
] as const;

/** A flight without a stop. Its times are local ones, such as "2026-03-22T1805". */
const leg = object({
  ...each(carried, ...legFields, 'Identifier'),
  ...each(words, 'CarrierID', 'FlightNumber', 'Source', 'Destination', 'Class'),
  ...each(words, 'DepartureTimeStamp', 'ArrivalTimeStamp', 'Carrier', 'WarningText'),
});
export type FlightLeg = InferOutput<typeof leg>;

/** One way of a trip: its legs in flying order. */
const way = tupleWithRest([leg], leg);
export type Way = InferOutput<typeof way>;

const fare = object({
  provider: words,
  ...each(carried, 'currency', 'validatingAirlineCode', 'identifier', 'PHtravelTax', 'commission'),
  ...each(amount, 'BaseFareFee', 'TotalFee'),
  ...each(fee, 'TaxFee', 'SystemFee', 'MarkupFee'),
});
export type Pricing = InferOutput<typeof fare>;

/** What a list of results offers at one price: a flight; abroad, the flights there and back. */
export interface FlightOption {
  ways: readonly [Way, ...Way[]];
  Pricing: Pricing;
}

/** At home each way has its own list, and only an option's first leg counts. */
const options = listOf(
  pipe(
    object({ Flights: way, Pricing: fare }),
    transform(({ Flights: [first], Pricing }): FlightOption => ({ ways: [[first]], Pricing })),
  ),
);
export const domesticResult = pipe(
  listOf(object({ onward: options, return: options })),
  transform((parts) => ({
    onward: parts.flatMap(({ onward }) => onward),
    return: parts.flatMap((part) => part.return),
  })),
);

/** Abroad an option is a list of its parts, the last of which is the price. */
const itinerary = pipe(
  array(looseObject({})),
  transform((parts) => Object.assign({}, ...parts)),
  object({ onward: way, return: orNothing(way), pricing: fare }),
  transform(({ onward, return: back, pricing }): FlightOption => ({
    ways: back ? [onward, back] : [onward],
    Pricing: pricing,
  })),
);
export const internationalResult = pipe(
  listOf(itinerary),
  transform((onward) => ({ onward, return: [] })),
);

export type SearchResult = InferOutput<typeof domesticResult>;

/** What identifies a search when its flights are priced and booked. */
export const searchIds = each(carried, 'RQID', 'byaheko_RQID', 'scoot_cookie', 'visaStatus');
export type SearchIds = Answered<typeof searchIds>;

const baggage = pipe(
  listOf(words),
  transform((list) => baggageChoices(list)),
);
/** Without a choice nobody can go on, not even without baggage. */
const someBaggage = pipe(baggage, nonEmpty());

/** The baggage to choose from, and abroad the countries of passports. */
export const pricingReply = (isRoundTrip: boolean) => ({
  OB: someBaggage,
  RB: isRoundTrip ? someBaggage : baggage,
  country: listOf(
    pipe(
      object({ country: text, code: carried }),
      transform(({ country, code }) => ({ name: country, code })),
    ),
  ),
});
export type PricingReply = Answered<ReturnType<typeof pricingReply>>;

/** A booking in the list of tickets. One that was made just now may have no number yet. */
export const transaction = object({
  tn: maybe(id),
  ...each(words, 'BS', 'PNR', 'passenger', 'provider', 'onward'),
  totalFee: maybe(amount),
});
export type BookingTransaction = InferOutput<typeof transaction>;

/** An airport, an airline or a country: what the member reads, and what is sent. */
export interface Coded extends NamedChoice {
  code: Carried;
}

function each<Schema, Name extends string>(schema: Schema, ...names: Name[]): Record<Name, Schema>;
function each(schema: unknown, ...names: string[]) {
  return Object.fromEntries(names.map((name) => [name, schema]));
}
