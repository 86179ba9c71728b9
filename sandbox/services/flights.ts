import { checkTransactionPassword, type MemberCall, readFields } from '../calls';
import { airlines, countries, domesticAirports, findOffers, type Market, type Offer } from '../flights';
import { type Action, signedWithPair, signedWithPassword, unsigned } from '../gateway';
import { toCentavos, toPesos } from '../money';
import { page } from '../page';
import { Refusal } from '../Refusal';
import { open } from '../rest';
import type { Service } from '../Service';
import { type Member, perWorld, type World } from '../World';

interface Search {
  member: Member;
  market: Market;
  offers: Offer[];
}

/** What was priced last of a search, with the text of its outbound legs: that is what a booking with its number means. */
interface Priced {
  chosen: Offer[];
  onward?: string;
}

interface Booking {
  regcode: string;
  market: Market;
  tn: string;
  BS: string;
  PNR?: string;
  passenger?: string;
  provider?: string;
  onward?: string;
  totalFee: number;
}

const desk = perWorld(() => ({
  searches: new Map<string, Search>(),
  priced: new Map<string, Priced>(),
  markups: new Map<string, number>(),
  bookings: seedBookings(),
}));

const markupTypes: Record<string, { market: Market; most: number }> = {
  1: { market: 'international', most: 1000_00 },
  2: { market: 'domestic', most: 500_00 },
};

const searchFields = [
  ...['origin', 'destination', 'airline', 'leavedate', 'returndate', 'seatclass'],
  ...['adult', 'children', 'infant', 'SKT', 'totalPassenger', 'selectedCabin', 'date_title', 'ip_address'],
] as const;

const contactFields = ['requestid', 'phone', 'passenger', 'street', 'city', 'zipcode', 'email', 'provider'];

const pricingFields = [
  ...['requestid', 'onward', 'return', 'onwardPricing', 'flighttype', 'adult', 'children', 'infant'],
  ...['SKT', 'provider', 'ip_address'],
];

/** Sells flights to agents, and issues the tickets. */
export const flights: Service = {
  actions: {
    ...marketActions('domestic', 'domestic'),
    ...marketActions('international', 'intl'),
    'merged_ticketing_service/pricing_rates_request': pricing('domestic', 'via'),
    'abacus_ticketing_service/pricing_rates_request': pricing('domestic', 'abacus'),
    'qrx_byaheko_service/pricing_rates_request': pricing('domestic', 'byaheko'),
    'merged_ticketing_service/intlpricing_rates_request': pricing('international'),
    'qrx_ticketing_service/fetch_markup': unsigned(['regcode', 'markup_type'], ({ world, fields }) => {
      const { market } = markupOf(fields.markup_type);
      return { MU: toPesos(markupIn(world, fields.regcode, market)).toFixed(2) };
    }),
    'qrx_ticketing_service/update_markup': signedWithPair(
      ['markup', 'markup_type', 'transpass', 'ip_address'],
      ({ world, member, fields }) => {
        checkTransactionPassword(member, fields.transpass);
        const { market, most } = markupOf(fields.markup_type);
        const markup = toCentavos(fields.markup);
        if (markup > most) throw new Refusal(`The maximum markup price is P${toPesos(most).toFixed(2)}`);
        desk(world).markups.set(`${member.regcode} ${market}`, markup);
        return {};
      },
    ),
  },
  routes: {
    'GET /portal/domestic_airports': open([], () => ({ T_DATA: domesticAirports })),
    'GET /portal/domestic_airlines': open([], () => ({ T_DATA: airlineRows('domestic') })),
    'GET /portal/intl_airlines': open([], () => ({ T_DATA: airlineRows('international') })),
    'GET /portal/intl_airports2': open([], () => Object.keys(countries)),
    'GET /portal/intl_airports3': open(['country'], ({ fields }) => countries[fields.country] ?? []),
    'GET /portal/ticketing_domestic_receipt/:tn': receipt('domestic'),
    'GET /portal/ticketing_international_receipt/:tn': receipt('international'),
  },
};

function marketActions(market: Market, short: string): Record<string, Action> {
  const isDomestic = market === 'domestic';
  return {
    [`merged_ticketing_service/search_flights_${market}`]: signedWithPair(
      isDomestic ? [...searchFields, 'senior'] : searchFields,
      (call) => search(call, market),
    ),
    [`merged_ticketing_service/${market}_booking_request`]: signedWithPassword(
      [
        ...contactFields,
        ...(isDomestic ? [] : ['identifier', 'PHtravelTax', 'commission']),
        ...['SKT', 'ip_address'],
      ],
      (call) => book(call, market),
    ),
    [`qrx_ticketing_service/${short}_booking_transactions`]: signedWithPair([], ({ world, member }) => ({
      record: bookingsOf(world, member.regcode, market).map(({ regcode: _, market: __, ...row }) => row),
    })),
    [`qrx_ticketing_service/${short}_update_transaction`]: unsigned(
      ['regcode', 'requestid'],
      ({ world, fields }) => {
        const own = bookingsOf(world, fields.regcode, market);
        const booking = own.find(({ tn }) => tn === fields.requestid);
        if (!booking) throw new Refusal('Transaction not found');
        if (!['POSTED', 'Charged', ''].includes(booking.BS)) return { M: `The booking is ${booking.BS}.` };
        booking.BS = 'To Deliver';
        booking.PNR ??= `Q${booking.tn.slice(-5)}`;
        return { M: `Booking ${booking.tn} is confirmed.` };
      },
    ),
  };
}

type FlightCall = MemberCall<string>;

function search({ world, member, session, fields }: FlightCall, market: Market) {
  checkToken(session.token, fields.SKT);
  const read = (name: string) => fields[name] ?? '';
  const offers = findOffers(market, {
    origin: read('origin'),
    destination: read('destination'),
    airline: read('airline'),
    leavedate: read('leavedate'),
    returndate: read('returndate'),
    seats: Number(read('adult')) + Number(read('children')),
    infants: Number(read('infant')),
    markup: markupIn(world, member.regcode, market),
  });
  if (offers.length === 0) return { S: 0, M: null };
  const { searches } = desk(world);
  const number = searches.size + 1001;
  searches.set(`RQ${number}`, { member, market, offers });
  searches.set(`BY${number}`, { member, market, offers });
  const ids = { RQID: `RQ${number}`, byaheko_RQID: `BY${number}` };
  if (market === 'international') {
    const result = offers.map(({ legs, pricing }) => [
      { onward: legs.onward },
      ...(legs.return ? [{ return: legs.return }] : []),
      { pricing },
    ]);
    return { ...ids, result, visaStatus: true, scoot_cookie: [`cookie-${number}`] };
  }
  const options = (way: 'onward' | 'return') =>
    offers.flatMap(({ legs, pricing: Pricing }) => (legs[way] ? [{ Flights: legs[way], Pricing }] : []));
  return { ...ids, result: [{ onward: options('onward') }, { return: options('return') }] };
}

/** The texts that lead the app back to its search. */
const gone = 'FLIGHT IS NO LONGER AVAILABLE PLEASE SEARCH ANOTHER FLIGHT';
const expired = 'BOOKING SESSION HAS EXPIRED. PLEASE SEARCH AGAIN.';

/** Accepts only what the search has offered. Without `only`, every provider's flights are priced here. */
function pricing(market: Market, only?: string) {
  const isDomestic = market === 'domestic';
  const names = isDomestic ? [...pricingFields, 'returnPricing', 'senior'] : pricingFields;
  return signedWithPair(names, ({ world, member, session, body, fields }: FlightCall) => {
    checkToken(session.token, fields.SKT);
    const found = desk(world).searches.get(fields.requestid ?? '');
    const chosen = found?.offers.filter(({ texts }) => {
      const isSent = (way: 'onward' | 'return') => !texts[way] || tidied(fields[way]) === texts[way];
      const fare = texts.onward ? fields.onwardPricing : fields.returnPricing;
      return isSent('onward') && isSent('return') && fare === texts.fare;
    });
    const [first, second] = chosen ?? [];
    const isFound =
      found?.member === member &&
      found.market === market &&
      chosen?.length === (isDomestic && fields.return ? 2 : 1) &&
      first?.provider === fields.provider &&
      (!only || only === first?.provider) &&
      fields.requestid?.startsWith(first?.provider === 'byaheko' ? 'BY' : 'RQ') &&
      body.onward_flightid === first?.texts.flightId &&
      body.return_flightid === second?.texts.flightId;
    if (!isFound) throw new Refusal(gone);
    desk(world).priced.set(fields.requestid ?? '', { chosen, onward: fields.onward });
    const country = passportCountries.map(([code, name]) => ({ country: name, code }));
    return { OB: baggage, RB: fields.return ? baggage : [], ...(!isDomestic && { country }) };
  });
}

/** The app leaves blanks behind some values. */
const tidied = (text = '') => text.replace(/\s+(?=\|)/g, '');

/** The first is no choice, the second is free. */
const baggage = ['0;0', 'No checked baggage', '15;500', '20;950.50', '32;1450'];

const passportCountries = [
  ['AU', 'Australia'],
  ['JP', 'Japan'],
  ['PH', 'Philippines'],
  ['SG', 'Singapore'],
  ['AE', 'United Arab Emirates'],
] as const;

/** Takes exactly what the app has told the agent. A repeated request books again, so that none is hidden. */
function book({ world, member, session, body, fields }: FlightCall, market: Market) {
  checkToken(session.token, fields.SKT);
  const { searches, priced, bookings } = desk(world);
  const { requestid = '' } = fields;
  const last = priced.get(requestid);
  const cookie = Object.values(Object(body.cookie)).join();
  const isSame = market === 'domestic' || cookie === `cookie-${requestid.slice(2)}`;
  if (searches.get(requestid)?.member !== member || !last || !isSame) throw new Refusal(expired);
  const { chosen, onward } = last;
  const { passenger = '', provider } = fields;
  const amount =
    chosen.reduce((sum, { total }) => sum + total, 0) +
    passenger.split('|*|').reduce((sum, text) => sum + baggagePrice(text), 0);
  const { trackingNumber: tn } = world.pay(member, { transType: `${market.toUpperCase()} FLIGHT`, amount });
  const totalFee = toPesos(amount);
  const { regcode } = member;
  bookings.unshift({ regcode, market, tn, BS: 'POSTED', passenger, provider, onward, totalFee });
  return { S: 2, M: `Your booking ${tn} was received.` };
}

function baggagePrice(passenger: string) {
  const values = Object.fromEntries(passenger.split('|^@^|').map((part) => part.split(':')));
  readFields(values, ['T', 'TL', 'FN', 'LN', 'DOB', 'S', 'OB', 'RB']);
  const prices = [values.OB, values.RB].map((place) => baggage[Number(place)]?.split(';')[1] ?? '0');
  return prices.reduce((sum, price) => sum + toCentavos(price), 0);
}

function checkToken(token: string, sent?: string) {
  if (sent !== token) throw new Refusal('INVALID SESSION TOKEN');
}

function markupOf(type: string) {
  const known = markupTypes[type];
  if (!known) throw new Refusal('Unknown markup type');
  return known;
}

const markupIn = (world: World, regcode: string, market: Market) =>
  desk(world).markups.get(`${regcode} ${market}`) ?? (market === 'domestic' ? 100_00 : 250_00);

const airlineRows = (market: Market) =>
  Object.entries(airlines[market]).map(([code, airline]) => ({ airline, code }));

const bookingsOf = (world: World, regcode: string, market: Market) =>
  desk(world).bookings.filter((booking) => booking.regcode === regcode && booking.market === market);

function receipt(market: Market) {
  return open(['tn'], ({ world, fields }) => {
    const booking = desk(world).bookings.find(({ tn, market: own }) => tn === fields.tn && own === market);
    if (!booking) throw new Refusal('Not found', 404);
    const { tn, PNR = '---', totalFee } = booking;
    return page(
      'Ticket receipt',
      `<article><h2>${tn}</h2><p>PNR ${PNR}</p><p>PHP ${totalFee.toFixed(2)}</p></article>`,
    );
  });
}

/** The dealer's bookings of the last weeks, one in each state. */
function seedBookings(): Booking[] {
  const states = ['To Deliver', 'Charged', 'POSTED', 'FAILED', 'Failed', 'Cancelled', 'Refund Cancelled', ''];
  return (['domestic', 'international'] as const).flatMap((market, half) =>
    states.map((BS, index) => {
      const day = `2026-0${half + 1}-${10 + index}`;
      const leg = ['5J', '553', 'MNL', 'CEB', `${day}T0600`, `${day}T0725`, 'K', '5J553OW'];
      const names = [`FN:ANA${half ? ' MARIE' : ''}`, 'LN:DELA CRUZ'];
      return {
        regcode: 'VLM1002744',
        market,
        tn: `VP72${half}99000${index}`,
        BS,
        PNR: BS === 'POSTED' ? undefined : `QX${half}${index}7K`,
        passenger: ['T:A', 'TL:2', ...names, 'DOB:04/02/1990', 'S:', 'OB:1', 'RB:0', 'N:1'].join('|^@^|'),
        provider: 'via',
        onward: leg.join('|^@^|'),
        totalFee: 2345.5 + 1000 * index,
      };
    }),
  );
}
