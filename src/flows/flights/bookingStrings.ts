import type { Carried } from '../../api/answers';
import type { Baggage, FlightPassenger } from './passengers';
import { legFields, type Pricing, type Way } from './records';

const FIELD_SEPARATOR = '|^@^|';
const RECORD_SEPARATOR = '|*|';

/** The legs of one way. A provider wants the first `count` fields of each, and none if it is unknown. */
export function legString(way: Way, count: number, lineBreak: string) {
  if (count === 0) return '';
  const legs = way.map((leg) => {
    const values = legFields
      .slice(0, count)
      .map((name) => written(leg[name]) + (brokenAfter.has(name) ? lineBreak : ''));
    return values.join(FIELD_SEPARATOR);
  });
  return legs.join(RECORD_SEPARATOR);
}

/** What a server has said, within a text that goes back to it. */
const written = (said: Carried): string => String(said ?? '');

/** The server expects its long texts with the blanks with which they were once laid out. */
const brokenAfter = new Set(['ResBookDesigCode', 'S_Terminal']);

/** A fare as the search gave it. The agent's markup is none of the server's business. */
export function pricingString(pricing: Pricing, namesAirline = false) {
  const { currency, BaseFareFee, TaxFee, SystemFee, TotalFee, validatingAirlineCode } = pricing;
  const values = { currency, BaseFareFee, TaxFee, SystemFee, TotalFee };
  return Object.entries(namesAirline ? { ...values, validatingAirline: validatingAirlineCode } : values)
    .map(([name, value]) => `${name}:${written(value)}`)
    .join();
}

export const domesticPassengerString = (passengers: readonly FlightPassenger[]) =>
  passengers.map((passenger) => joined({ ...coded(passenger).common, N: '1' })).join(RECORD_SEPARATOR);

/** All providers but two read the fields of a passport, though empty, and want a separator after the last. */
export const internationalPassengerString = (
  passengers: readonly FlightPassenger[],
  provider: string,
  isRoundTrip: boolean,
) =>
  passengers
    .map((passenger) => {
      const { common, GEN, documents } = coded(passenger);
      const values = { ...common, RB: isRoundTrip ? common.RB : '' };
      if (provider === 'via' || provider === 'byaheko') return joined(values);
      return joined({ ...values, ...(provider === 'scoot' && { GEN }), ...documents }) + FIELD_SEPARATOR;
    })
    .join(RECORD_SEPARATOR);

/** Abroad, these ask for passport and visa. */
export const needsPassport = (provider: string) => ['abacus', 'amadeus', 'scoot'].includes(provider);

/** What no typed text may hold: it would end a field, and begin one of the typist's own. */
export const withoutSeparators = (typed: string) => typed.replaceAll('|', '');

const titles = ['Mr', 'Mrs', 'Miss', 'Mstr'];

/** A passenger by the servers' keys. They have none for the middle name and a senior's picture. */
function coded({ middlename: _, seniorFile: __, ...passenger }: FlightPassenger) {
  const { pass, title, firstname, lastname, date, seniorNo, baggageOnward, baggageReturn, ...abroad } =
    passenger;
  const { gender, passportNo, passportExp, countryPassport, visaNo, visaExp, countryVisa, ...others } =
    abroad;
  return {
    common: {
      T: pass.charAt(0),
      TL: String(titles.indexOf(title) + 1 || ''),
      FN: firstname,
      LN: lastname,
      DOB: date,
      S: seniorNo,
      OB: placeOf(baggageOnward),
      RB: placeOf(baggageReturn),
      // Whatever else is asked needs a key.
      ...(others satisfies Record<string, never>),
    },
    GEN: gender,
    documents: {
      PN: passportNo,
      PED: dayFirst(passportExp),
      PIC: written(countryPassport?.code),
      VN: visaNo,
      VED: dayFirst(visaExp),
      VIC: written(countryVisa?.code),
    },
  };
}

const placeOf = (baggage?: Baggage) => String(baggage?.place ?? 0);

/** "05/03/2031" of "2031/03/05" */
const dayFirst = (date: string) => date.split('/').reverse().join('/');

const joined = (values: Record<string, string>) =>
  Object.entries(values)
    .map(([key, value]) => `${key}:${withoutSeparators(value)}`)
    .join(FIELD_SEPARATOR);

/** The first leg's times, as a booking's text gives them back. */
export function timesIn(legs: string) {
  const [, , , , departure = '', arrival = ''] = legs.split(FIELD_SEPARATOR);
  return { departure, arrival };
}

/** The name in a booking's text: of several passengers, the last one's. */
export function nameIn(passengers: string) {
  const parts = passengers.split(FIELD_SEPARATOR).reverse();
  const valueOf = (key: string) => parts.find((part) => part.startsWith(`${key}:`))?.split(':')[1] ?? '';
  return `${valueOf('FN')} ${valueOf('LN')}`.trim();
}
