import { answerAll } from '../../../components/inputs/answerAll';
import type { FieldTable } from '../../../components/inputs/FormFields';
import { placeOf } from '../../../components/Options/choices';
import type { Options } from '../../../components/Options/Option';
import { notPast } from '../../../manila';
import { required, validators } from '../../../validators';
import { withoutSeparators } from '../bookingStrings';
import { hasAgeOf, senior, type Baggage, type Kind, type PassengerDetails } from '../passengers';
import type { Coded, PricingReply } from '../records';

/** What a trip asks of its passengers. */
export interface Asked {
  isRoundTrip: boolean;
  needsPassport: boolean;
  needsGender: boolean;
  countries?: readonly Coded[];
  bringsBaggage: (kind: Kind) => boolean;
  /** what the provider offers, there and back */
  onward: Options<Baggage>;
  back: Options<Baggage>;
}

/** The fields of one passenger's form. */
export function passengerFields(kind: Kind, asked: Asked): FieldTable<Omit<PassengerDetails, 'seniorFile'>> {
  const { needsPassport, isRoundTrip } = asked;
  const { name } = validators;
  const format = 'YYYY/MM/DD';
  const list = { kind: 'list' } as const;
  const date = { kind: 'date', icon: 'calendar', format } as const;
  const number = { icon: 'code', filter: withoutSeparators } as const;
  const bringsBaggage = asked.bringsBaggage(kind);
  const countries = { ...list, icon: 'place', options: asked.countries, hasSearch: true } as const;
  return {
    title: {
      ...list,
      label: 'Title',
      icon: 'user',
      placeholder: 'Please select title',
      options: kind.titles,
    },
    firstname: { label: 'First Name', icon: 'user', filter: name },
    middlename: { label: 'Middle Name (Optional)', icon: 'user', filter: name },
    lastname: { label: 'Last Name', icon: 'user', filter: name },
    date: { ...date, label: 'Birth Date', maximumDate: 'today' },
    gender: asked.needsGender && {
      ...list,
      label: 'Gender',
      icon: 'user',
      placeholder: 'Please Gender',
      options: ['Male', 'Female'],
    },
    passportNo: needsPassport && { ...number, label: 'Passport Number' },
    passportExp: needsPassport && { ...date, label: 'Passport Expiration Date', minimumDate: 'today' },
    countryPassport: needsPassport && {
      ...countries,
      label: 'Passport Issuing Country',
      placeholder: 'Please Passport Issuing Country',
    },
    visaNo: needsPassport && { ...number, label: 'Visa Number' },
    visaExp: needsPassport && { ...date, label: 'Visa Expiration Date', minimumDate: 'today' },
    countryVisa: needsPassport && {
      ...countries,
      label: 'Visa Issuing Country',
      placeholder: 'Please Visa Issuing Country',
    },
    baggageOnward: bringsBaggage && {
      ...list,
      label: 'Onward Baggage',
      icon: 'bag',
      placeholder: 'Please select onward baggage',
      ...asked.onward,
    },
    baggageReturn: bringsBaggage &&
      isRoundTrip && {
        ...list,
        label: 'Return Baggage',
        icon: 'bag',
        placeholder: 'Please select return baggage',
        ...asked.back,
      },
    seniorNo: kind === senior && { ...number, label: 'Senior ID Number' },
  };
}

/** All that is asked must be answered, but for the middle name; and the age must be right. */
export function passengerRules(kind: Kind, asked: Asked, values: PassengerDetails) {
  const { date, passportExp, visaExp, seniorFile } = values;
  return {
    ...answerAll(passengerFields(kind, asked), values),
    middlename: false,
    date: [required(date), date && !hasAgeOf(kind, date) && kind.ageMessage],
    passportExp: [asked.needsPassport && required(passportExp), notPast(passportExp)],
    visaExp: [asked.needsPassport && required(visaExp), notPast(visaExp)],
    seniorFile: kind === senior && required(seniorFile),
  };
}

/** What was chosen for an earlier flight, as far as this one offers the same. */
export const stillOffered = ({ OB, RB, country }: PricingReply, chosen: PassengerDetails) => ({
  baggageOnward: OB[placeOf(chosen.baggageOnward, OB)],
  baggageReturn: RB[placeOf(chosen.baggageReturn, RB)],
  countryPassport: country[placeOf(chosen.countryPassport, country)],
  countryVisa: country[placeOf(chosen.countryVisa, country)],
});
