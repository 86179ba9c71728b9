import { is } from 'valibot';

import { amount } from '../../api/answers';
import type { NamedChoice } from '../../components/Options/choices';
import { manila } from '../../manila';
import type { Amount } from '../../money';
import type { PickedPicture } from '../../platform/pickPicture';
import type { Travellers } from './allInfo';
import type { Coded } from './records';

/** What is asked of a passenger. Which of it, and who may be one, depends on the trip. */
export interface PassengerDetails {
  title: string;
  firstname: string;
  middlename: string;
  lastname: string;
  date: Date | undefined;
  gender: string;
  passportNo: string;
  passportExp: Date | undefined;
  countryPassport: Coded | undefined;
  visaNo: string;
  visaExp: Date | undefined;
  countryVisa: Coded | undefined;
  baggageOnward: Baggage | undefined;
  baggageReturn: Baggage | undefined;
  seniorNo: string;
  seniorFile: PickedPicture | undefined;
}

export const blankPassenger: PassengerDetails = {
  title: '',
  firstname: '',
  middlename: '',
  lastname: '',
  date: undefined,
  gender: '',
  passportNo: '',
  passportExp: undefined,
  countryPassport: undefined,
  visaNo: '',
  visaExp: undefined,
  countryVisa: undefined,
  baggageOnward: undefined,
  baggageReturn: undefined,
  seniorNo: '',
  seniorFile: undefined,
};

/** A passenger as the booking knows them: with a label, such as "Adult #1", and dates as they are read. */
export interface FlightPassenger extends Omit<PassengerDetails, 'date' | 'passportExp' | 'visaExp'> {
  pass: string;
  /** DD/MM/YYYY */
  date: string;
  /** YYYY/MM/DD, or empty */
  passportExp: string;
  visaExp: string;
}

/** A choice of checked baggage. The server knows it by its place in the list. */
export interface Baggage extends NamedChoice {
  place: number;
  price?: Amount;
}

/**
 * The first of the list is never offered, the second is free, the others are a weight and a price: "20;950". Nobody can
 * buy what has no price.
 */
export function baggageChoices(list: readonly string[]): Baggage[] {
  return list.flatMap((text, place) => {
    if (place < 2) return place ? { place, name: text } : [];
    const [weight, price] = text.split(';');
    return is(amount, price) ? { place, name: `${weight}kg = P${price}`, price } : [];
  });
}

/** Who travels: all that a passenger's kind decides. */
export interface Kind {
  /** The passenger's label begins with it, and its first letter is sent. */
  pass: string;
  heading: string;
  titles: readonly string[];
  /** From this birthday on, a passenger is of this kind, … */
  least: number;
  /** … and until this one. */
  most?: number;
  ageMessage: string;
}

const grownUp = ['Mr', 'Mrs'];
const young = ['Miss', 'Mstr'];

const adult: Kind = {
  pass: 'Adult #',
  heading: 'Adult Passenger #',
  titles: grownUp,
  least: 12,
  ageMessage: 'Age must be 12 years old and above',
};
const child: Kind = {
  pass: 'Children #',
  heading: 'Children Passenger #',
  titles: young,
  least: 2,
  most: 12,
  ageMessage: 'Age must between 2 to 11 years old',
};
export const infant: Kind = {
  pass: 'Infant #',
  heading: 'Infant Passenger #',
  titles: young,
  least: 0,
  most: 2,
  ageMessage: 'Age must be under 2 years',
};
export const senior: Kind = {
  pass: 'Senior #',
  heading: 'Senior Passenger #',
  titles: grownUp,
  least: 60,
  ageMessage: 'Age must be 60 years old and above',
};

/** The passengers of a search, in the order in which they are booked, each with their number within their kind. */
export function passengersOf(counts: Travellers) {
  const each = (kind: Kind, count: number) =>
    Array.from({ length: count }, (_, index) => ({ kind, number: index + 1 }));
  if (counts.senior) return each(senior, counts.senior);
  return [...each(adult, counts.adult), ...each(child, counts.children), ...each(infant, counts.infant)];
}

/** Whether somebody born then is of that kind today. Who is born on 29 February has no birthday before 1 March. */
export function hasAgeOf({ least, most = Infinity }: Kind, birth: Date, today = new Date()) {
  const birthday = (years: number) => dayNumber(birth) + years * 10_000;
  return birthday(least) <= dayNumber(today) && birthday(most) > dayNumber(today);
}

/** 20260322 for 22 March 2026 */
const dayNumber = (date: Date) => Number(manila(date).format('YYYYMMDD'));
