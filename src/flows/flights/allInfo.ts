import { shown, type Carried } from '../../api/answers';
import type { FlightPassenger } from './passengers';
import type { FlightOption, PricingReply, SearchIds } from './records';
import type { Counts } from './search/counts';

export interface Travellers extends Counts {
  /** all adults or none; only at home */
  senior?: number;
}

/** What was searched for. Airports and airline are codes, dates are written "YYYY-MM-DD". */
export interface FlightSearch extends Travellers {
  origin: Carried;
  destination: Carried;
  airline: Carried;
  leavedate: string;
  /** empty for one way */
  returndate: string;
  totalPassenger: number;
  selectedCabin: string;
  /** the departure as headings show it */
  date_title: string;
}

export const isRoundTrip = ({ returndate }: FlightSearch) => returndate !== '';

/** How the customer is reached, and where the tickets go. */
export interface OtherInfo {
  /** ten digits, without "+63" */
  mobileno: string;
  emailaddress: string;
  street: string;
  city: string;
  zipcode: string;
}

export const blankCustomer: OtherInfo = { mobileno: '', emailaddress: '', street: '', city: '', zipcode: '' };

// The booking record grows from screen to screen: each hands on a copy with what it adds.

export interface FoundFlights {
  param: FlightSearch;
  search: SearchIds;
}

export interface ChosenFlights extends FoundFlights {
  /** at one price each: at home a flight for each way, abroad one for both */
  selected: readonly [FlightOption, ...FlightOption[]];
  /** at home it comes only while the passengers are entered */
  price?: PricingReply;
}

/** Tells a trip from the member's others, such as "5J-553, MNL - CEB, 01 May 2030". */
export function tripName({ param, selected: [{ ways }] }: ChosenFlights) {
  const [[{ CarrierID, FlightNumber }]] = ways;
  return `${CarrierID}-${FlightNumber}, ${shown(param.origin)} - ${shown(param.destination)}, ${param.date_title}`;
}

export interface WithPassengers extends ChosenFlights {
  passengerDetails: readonly FlightPassenger[];
}

export interface AllInfo extends WithPassengers {
  OtherInfo: OtherInfo;
}
