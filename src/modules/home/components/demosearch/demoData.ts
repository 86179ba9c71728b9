import type { PictureKey } from '../../../../components/ImgResource';
import type { ServiceSection } from '../../../../flows/services/catalogue';

export type DemoLodgingRow = ReturnType<typeof lodging>;

export interface DemoFlightRow extends ReturnType<typeof flight> {
  type?: 'Flights';
  /** the route, by which the search knows a flight */
  name?: string;
}

export type DemoRow = DemoLodgingRow | DemoFlightRow;

export const isLodging = (row: DemoRow): row is DemoLodgingRow => row.type === 'Hotels';

const lodgings = [
  lodging(
    'Casa Marisol Beach Resort',
    'Malay, Aklan',
    'Station 1 Beachfront Road, Balabag',
    4.5,
    'bora',
    'Stay',
  ),
  lodging('Tala Backpackers Inn', 'El Nido, Palawan', '27 Calle Hama, Buena Suerte', 3),
  lodging('Villa Bughaw', 'General Luna, Siargao', 'Tourism Road, Catangnan', 3.5),
  lodging('Hotel Amihan', 'Ermita, Manila', '1180 Mabini Street', 5),
];

const toCebu = flight({ Carrier: 'Airasia Zest', FlightNumber: '767', Class: 'K' }, '635.57', '1772.00');
const toClark = flight(
  { Carrier: 'Philippine Airlines', FlightNumber: '790', Class: 'O' },
  '645.57',
  '1782.00',
);

export const defaultdata: ServiceSection<DemoRow>[] = [
  { title: 'Available Hotels', data: [lodgings] },
  { title: 'Available Flights', data: [[toCebu, toClark]] },
];

/** What the search runs over. */
export const DemoSearchPool: DemoRow[] = [
  ...lodgings.map((lodging) => ({ ...lodging, location: 'Malay, Aklan' })),
  { ...toCebu, type: 'Flights', name: 'MNL-CEB' },
  {
    ...toClark,
    type: 'Flights',
    name: 'MNL-CRK',
    Flights: [{ ...toClark.Flights[0], Destination: 'CRK' }],
  },
];

function lodging(
  name: string,
  town: string,
  street: string,
  rating: number,
  image: PictureKey = 'hostel',
  property_type = 'Hotel',
) {
  return {
    type: 'Hotels' as const,
    name,
    location: town,
    price: 30000,
    image,
    property_type,
    location2: `${street}, ${town}`,
    rating,
  };
}

function flight(
  flown: { Carrier: string; FlightNumber: string; Class: string },
  BaseFareFee: string,
  TotalFee: string,
) {
  const leg = {
    ...flown,
    CarrierID: 'Z2',
    Source: 'MNL',
    Destination: 'CEB',
    DepartureTimeStamp: '2023-03-22T1805',
    ArrivalTimeStamp: '2023-03-22T1935',
    WarningText: 'Fare is non-refundable.',
  };
  const Flights: [typeof leg] = [leg];
  const fees = { SystemFee: '200.00', MarkupFee: '5.00', TaxFee: '931.43' };
  return { Flights, Pricing: { BaseFareFee, ...fees, TotalFee, provider: 'via' } };
}
