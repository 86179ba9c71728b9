import {
  domesticPassengerString,
  internationalPassengerString,
  legString,
  nameIn,
  pricingString,
  timesIn,
} from './bookingStrings';
import { blankPassenger, type FlightPassenger } from './passengers';
import type { FlightLeg, Pricing } from './records';

const leg = (FlightNumber: string): FlightLeg => ({
  CarrierID: 'PR',
  FlightNumber,
  Source: 'MNL',
  Destination: 'NRT',
  DepartureTimeStamp: '2026-03-22T1805',
  ArrivalTimeStamp: '2026-03-22T2310',
  Class: 'K',
  FareBasis: 'KOW',
  ResBookDesigCode: 'K',
  MarketingAirline: 'PR',
  OperatingAirline: '2P',
  S_Terminal: '1',
  D_Terminal: '2',
  FreeBaggage: '23 kg',
  Carrier: 'Philippine Airlines',
  WarningText: '',
  Identifier: 'x',
});

const short = (number: string) =>
  `PR|^@^|${number}|^@^|MNL|^@^|NRT|^@^|2026-03-22T1805|^@^|2026-03-22T2310|^@^|K|^@^|KOW`;

it('writes as much of each leg as its provider wants, blanks included, and reads it back', () => {
  expect(legString([leg('1')], 8, '\n')).toBe(short('1'));
  expect(legString([leg('1')], 11, '\n\t\t')).toBe(`${short('1')}|^@^|K\n\t\t|^@^|PR|^@^|2P`);
  const longest = (number: string) => `${short(number)}|^@^|K\n  |^@^|PR|^@^|2P|^@^|1\n  |^@^|2|^@^|23 kg`;
  const text = legString([leg('1'), leg('2')], 14, '\n  ');
  expect(text).toBe(`${longest('1')}|*|${longest('2')}`);
  expect(legString([leg('1'), leg('2')], 0, '\n')).toBe('');
  expect(timesIn(text)).toEqual({ departure: '2026-03-22T1805', arrival: '2026-03-22T2310' });
  expect(timesIn('')).toEqual({ departure: '', arrival: '' });
});

it('writes a fare as it came, and no markup', () => {
  const pricing: Pricing = {
    provider: 'abacus',
    currency: 'PHP',
    BaseFareFee: '635.57',
    TaxFee: '931.40',
    SystemFee: undefined,
    MarkupFee: '5.00',
    TotalFee: '1772.00',
    validatingAirlineCode: 'PR',
    identifier: '',
    PHtravelTax: '',
    commission: '',
  };
  const fare = 'currency:PHP,BaseFareFee:635.57,TaxFee:931.40,SystemFee:,TotalFee:1772.00';
  expect(pricingString(pricing)).toBe(fare);
  expect(pricingString(pricing, true)).toBe(`${fare},validatingAirline:PR`);
});

const ana: FlightPassenger = {
  ...blankPassenger,
  pass: 'Adult #1',
  title: 'Mrs',
  firstname: 'ANA',
  middlename: 'REYES',
  lastname: 'CRUZ',
  date: '04/02/1990',
  passportExp: '',
  visaExp: '',
  baggageOnward: { name: '15kg = P500', place: 2, price: '500' },
};
const ben: FlightPassenger = { ...ana, pass: 'Infant #1', title: 'Mstr', firstname: 'BEN' };

it('writes passengers at home, whatever was typed into their numbers', () => {
  const senior = { ...ana, pass: 'Senior #1', seniorNo: '12|^@^|FN:EVE|*|34' };
  const text = domesticPassengerString([senior, ben]);
  expect(text).toBe(
    'T:S|^@^|TL:2|^@^|FN:ANA|^@^|LN:CRUZ|^@^|DOB:04/02/1990|^@^|S:12^@^FN:EVE*34|^@^|OB:2|^@^|RB:0|^@^|N:1' +
      '|*|T:I|^@^|TL:4|^@^|FN:BEN|^@^|LN:CRUZ|^@^|DOB:04/02/1990|^@^|S:|^@^|OB:2|^@^|RB:0|^@^|N:1',
  );
  expect(nameIn(text)).toBe('BEN CRUZ');
  expect(nameIn('')).toBe('');
});

it('writes the documents that a provider abroad asks for', () => {
  const free = { name: 'None', place: 1 };
  const traveller = {
    ...{ ...ana, baggageReturn: free, gender: 'Female', passportNo: 'P|1', passportExp: '2031/03/05' },
    ...{ countryPassport: { name: 'Japan', code: 'JP' }, visaNo: 'V2', visaExp: '2030/12/31' },
  };
  const person = 'T:A|^@^|TL:2|^@^|FN:ANA|^@^|LN:CRUZ|^@^|DOB:04/02/1990|^@^|S:|^@^|OB:2|^@^|';
  const baby = 'T:I|^@^|TL:4|^@^|FN:BEN|^@^|LN:CRUZ|^@^|DOB:04/02/1990|^@^|S:|^@^|OB:0|^@^|';
  const documents = 'PN:P1|^@^|PED:05/03/2031|^@^|PIC:JP|^@^|VN:V2|^@^|VED:31/12/2030|^@^|VIC:|^@^|';
  const infant = { ...ben, baggageOnward: undefined };
  const write = (provider: string, isRoundTrip = true) =>
    internationalPassengerString([traveller, infant], provider, isRoundTrip);
  expect(write('via')).toBe(`${person}RB:1|*|${baby}RB:0`);
  expect(write('via', false)).toBe(`${person}RB:|*|${baby}RB:`);
  expect(write('abacus')).toContain(`${person}RB:1|^@^|${documents}|*|${baby}RB:0|^@^|PN:`);
  expect(write('scoot')).toContain(`${person}RB:1|^@^|GEN:Female|^@^|${documents}|*|`);
  expect(write('scoot')).toMatch(/VIC:\|\^@\^\|$/);
});
