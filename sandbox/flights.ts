import { toPesos } from './money';

export type Market = 'domestic' | 'international';

/** One flight without a stop. The texts of a booking hold the first fields, in this order. */
interface Leg {
  CarrierID: string;
  FlightNumber: string;
  Source: string;
  Destination: string;
  DepartureTimeStamp: string;
  ArrivalTimeStamp: string;
  Class: string;
  FareBasis: string;
  ResBookDesigCode: string;
  MarketingAirline: string;
  OperatingAirline: string;
  S_Terminal: string;
  D_Terminal: string;
  FreeBaggage: string;
  Carrier: string;
  WarningText: string;
  Identifier: string;
}

type Ways<Way> = Partial<Record<'onward' | 'return', Way>>;

/** Flights that are sold at one price; abroad there and back. */
export interface Offer {
  provider: Provider;
  legs: Ways<Leg[]>;
  pricing: Record<string, string>;
  /** what the app must write when it chooses this one */
  texts: Ways<string> & { fare: string; flightId?: string };
  /** in centavos, with the agent's markup */
  total: number;
}

export interface FlightSearch {
  origin: string;
  destination: string;
  /** a code, or `ALL` */
  airline: string;
  leavedate: string;
  /** empty for one way */
  returndate: string;
  /** how many sit on a seat of their own */
  seats: number;
  infants: number;
  /** the agent's, for each seat, in centavos */
  markup: number;
}

type Provider = 'via' | 'abacus' | 'byaheko' | 'amadeus' | 'scoot';

interface Connection {
  provider: Provider;
  airline: string;
  number: number;
  /** a clock time */
  departs: string;
  /** how long each leg flies, in minutes */
  flies: number;
  /** where it stops on its way */
  hubs?: string[];
  /** for one seat and way, in pesos */
  fare: number;
  warning?: string;
  /** the only airports between which it flies */
  serves?: string[];
}

export const airlines: Record<Market, Record<string, string>> = {
  domestic: {
    ALL: 'All Airlines',
    PR: 'Philippine Airlines',
    '5J': 'Cebu Pacific',
    DG: 'Cebgo',
    Z2: 'Airasia Zest',
    M8: 'Skyjet',
  },
  international: {
    ALL: 'All Airlines',
    PR: 'Philippine Airlines',
    '5J': 'Cebu Pacific',
    SQ: 'Singapore Airlines',
    EK: 'Emirates',
    TR: 'Scoot',
    QF: 'Qantas Airways',
  },
};

/** Two towns far from each other have an airport of one name. */
export const domesticAirports = [
  { name: 'Manila', code: 'MNL' },
  { name: 'Cebu', code: 'CEB' },
  { name: 'Davao', code: 'DVO' },
  { name: 'Caticlan (Boracay)', code: 'MPH' },
  { name: 'Puerto Princesa International Airport, Palawan', code: 'PPS' },
  { name: 'San Jose', code: 'SJI' },
  { name: 'San Jose', code: 'EUQ' },
  { name: 'Basco', code: 'BSO' },
  { name: 'Clark', code: 'CRK' },
];

const airport = (Code: string, Airport_Name: string) => ({ Code, Airport_Name });

/** Some names are written as the list's keepers left them. */
export const countries: Record<string, { City: string; Airports: ReturnType<typeof airport>[] }[]> = {
  Australia: [{ City: 'Sydney', Airports: [airport('SYD', 'Sydney Kingsford Smith Airport')] }],
  'Hong Kong': [{ City: 'Hong Kong', Airports: [airport('HKG', 'Hong Kong International Airport')] }],
  'Idaho)': [{ City: 'Boise', Airports: [airport('BOI', 'Boise Air Terminal')] }],
  Israel1: [],
  Japan: [
    { City: 'Osaka', Airports: [airport('KIX', 'Kansai International Airport')] },
    {
      City: 'Tokyo',
      Airports: [
        airport('HND', 'Tokyo International Airport (Haneda)'),
        airport('NRT', 'Narita International Airport'),
      ],
    },
  ],
  'Myanmar(Burma)': [],
  Philippines: [
    { City: 'Cebu', Airports: [airport('CEB', 'Mactan-Cebu International Airport')] },
    { City: 'Metro Manila City', Airports: [airport('MNL', 'Ninoy Aquino International Airport')] },
  ],
  Singapore: [{ City: 'Singapore', Airports: [airport('SIN', 'Singapore Changi Airport')] }],
  'South Carolina)': [],
  'United Arab Emirates': [{ City: 'Dubai', Airports: [airport('DXB', 'Dubai International Airport')] }],
};

const nonRefundable = 'Fare is non-refundable.';

const connections: Record<Market, Connection[]> = {
  domestic: [
    {
      provider: 'via',
      airline: '5J',
      number: 553,
      departs: '0600',
      flies: 85,
      fare: 1850,
      warning: nonRefundable,
    },
    { provider: 'abacus', airline: 'PR', number: 1845, departs: '0910', flies: 90, fare: 2740.5 },
    {
      provider: 'byaheko',
      airline: 'Z2',
      number: 767,
      departs: '1305',
      flies: 60,
      fare: 1499,
      warning: nonRefundable,
    },
    {
      provider: 'via',
      airline: 'M8',
      number: 721,
      departs: '1130',
      flies: 95,
      fare: 3900,
      serves: ['MNL', 'BSO'],
    },
    { provider: 'byaheko', airline: 'DG', number: 6113, departs: '1840', flies: 75, fare: 1620.75 },
    { provider: 'abacus', airline: 'PR', number: 1863, departs: '2310', flies: 115, fare: 2740.5 },
  ],
  international: [
    {
      provider: 'via',
      airline: '5J',
      number: 803,
      departs: '0515',
      flies: 225,
      fare: 6280,
      warning: nonRefundable,
    },
    { provider: 'byaheko', airline: '5J', number: 807, departs: '2105', flies: 230, fare: 5990 },
    {
      provider: 'abacus',
      airline: 'PR',
      number: 507,
      departs: '0940',
      flies: 220,
      hubs: ['HKG'],
      fare: 11_350,
    },
    {
      provider: 'amadeus',
      airline: 'EK',
      number: 333,
      departs: '1655',
      flies: 255,
      hubs: ['HKG', 'SIN'],
      fare: 24_180,
    },
    {
      provider: 'scoot',
      airline: 'TR',
      number: 393,
      departs: '0120',
      flies: 235,
      hubs: ['SIN'],
      fare: 7435.25,
    },
  ],
};

/** The flights of one day, as each market sells them. */
export function findOffers(market: Market, search: FlightSearch): Offer[] {
  const { origin, destination, airline, leavedate, returndate } = search;
  const flying = connections[market].filter(
    ({ airline: own, serves = [origin, destination] }) =>
      (airline === 'ALL' || airline === own) && serves.includes(origin) && serves.includes(destination),
  );
  const there = (one: Connection) => ({ onward: legsOf(one, origin, destination, leavedate) });
  const back = (one: Connection) => ({ return: legsOf(one, destination, origin, returndate) });
  const both = (one: Connection) => ({ ...there(one), ...back(one) });
  const waysOf = {
    domestic: returndate ? [there, back] : [there],
    international: [returndate ? both : there],
  }[market];
  return waysOf.flatMap((ways) => flying.map((one) => offer(market, one, ways(one), search)));
}

function offer(
  market: Market,
  { provider, fare, airline }: Connection,
  legs: Ways<Leg[]>,
  { seats, infants, markup }: FlightSearch,
): Offer {
  const base = Math.round(fare * 100) * Object.keys(legs).length;
  const fees = {
    BaseFareFee: base * seats + Math.round(base / 10) * infants,
    TaxFee: (Math.round(base * 0.12) + 250_00) * seats,
    SystemFee: 200_00 * seats,
    MarkupFee: markup * seats,
  };
  const total = Object.values(fees).reduce((sum, fee) => sum + fee);
  const text = (fee: number) => toPesos(fee).toFixed(2);
  const { BaseFareFee, TaxFee, SystemFee } = fees;
  const sent = `BaseFareFee:${text(BaseFareFee)},TaxFee:${text(TaxFee)},SystemFee:${text(SystemFee)}`;
  const namesAirline = market === 'international' && ['abacus', 'amadeus'].includes(provider);
  const { onward, return: back } = legs;
  return {
    provider,
    legs,
    total,
    pricing: {
      provider,
      currency: 'PHP',
      ...Object.fromEntries(
        Object.entries({ ...fees, TotalFee: total }).map(([name, fee]) => [name, text(fee)]),
      ),
      validatingAirlineCode: airline,
      identifier: `${provider}-${airline}`,
      PHtravelTax: '1620.00',
      commission: '0.00',
    },
    texts: {
      ...(onward && { onward: legsText(provider, onward) }),
      ...(back && { return: legsText(provider, back) }),
      fare: `currency:PHP,${sent},TotalFee:${text(total)}${namesAirline ? `,validatingAirline:${airline}` : ''}`,
      ...(market === 'domestic' &&
        provider !== 'via' && {
          flightId: provider === 'abacus' ? '' : (onward ?? back)?.[0]?.Identifier,
        }),
    },
  };
}

function legsText(provider: Provider, legs: Leg[]) {
  const length = { via: 8, byaheko: 8, abacus: 11, scoot: 13, amadeus: 14 }[provider];
  return legs.map((leg) => Object.values(leg).slice(0, length).join('|^@^|')).join('|*|');
}

function legsOf(connection: Connection, origin: string, destination: string, date: string): Leg[] {
  const { provider, airline, number, departs, flies, hubs = [], warning = '' } = connection;
  const stops = [origin, ...hubs.filter((hub) => hub !== origin && hub !== destination), destination];
  const start = Date.parse(`${date}T${departs.slice(0, 2)}:${departs.slice(2)}:00Z`);
  return stops.slice(1).map((stop, index): Leg => {
    const departure = start + index * (flies + 100) * 60_000;
    return {
      CarrierID: airline,
      FlightNumber: String(number + index),
      Source: stops[index] ?? '',
      Destination: stop,
      DepartureTimeStamp: timeStamp(departure),
      ArrivalTimeStamp: timeStamp(departure + flies * 60_000),
      Class: index ? 'M' : 'K',
      FareBasis: `${airline}${number}OW`,
      ResBookDesigCode: 'K',
      MarketingAirline: airline,
      OperatingAirline: airline,
      S_Terminal: '1',
      D_Terminal: index ? '' : '2',
      FreeBaggage: '23 kg',
      Carrier: { ...airlines.domestic, ...airlines.international }[airline] ?? '',
      WarningText: warning,
      Identifier: `${provider}-${airline}${number}`,
    };
  });
}

/** "2026-03-22T1805" */
const timeStamp = (time: number) => new Date(time).toISOString().slice(0, 16).replace(':', '');
