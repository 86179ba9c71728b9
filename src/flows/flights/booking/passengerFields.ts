import type { FormField } from '../../../components/inputs/FormFields';
import type { Options } from '../../../components/Options/Option';
import type { Rules } from '../../../forms/Form';
import { notPast } from '../../../manila';
import { required, validators } from '../../../validators';
import { withoutSeparators } from '../bookingStrings';
import { hasAgeOf, senior, type Baggage, type Kind, type PassengerDetails } from '../passengers';
import type { Coded } from '../records';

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
export function passengerFields(kind: Kind, asked: Asked): FormField<PassengerDetails>[] {
  const { name } = validators;
  const format = 'YYYY/MM/DD';
  const list = { kind: 'list' } as const;
  const date = { kind: 'date', icon: 'calendar', format } as const;
  const number = { icon: 'code', filter: withoutSeparators } as const;
  const bringsBaggage = asked.bringsBaggage(kind);
  const countries = { ...list, options: asked.countries, hasSearch: true };
  return [
    { name: 'title', ...list, label: 'Title', placeholder: 'Please select title', options: kind.titles },
    { name: 'firstname', label: 'First Name', icon: 'user', filter: name },
    { name: 'middlename', label: 'Middle Name (Optional)', icon: 'user', filter: name },
    { name: 'lastname', label: 'Last Name', icon: 'user', filter: name },
    { name: 'date', ...date, label: 'Birth Date', maximumDate: 'today' },
    ...given(asked.needsGender, [
      { name: 'gender', ...list, label: 'Gender', placeholder: 'Please Gender', options: ['Male', 'Female'] },
    ]),
    ...given(asked.needsPassport, [
      { name: 'passportNo', ...number, label: 'Passport Number' },
      { name: 'passportExp', ...date, label: 'Passport Expiration Date', minimumDate: 'today' },
      {
        name: 'countryPassport',
        ...countries,
        label: 'Passport Issuing Country',
        placeholder: 'Please Passport Issuing Country',
      },
      { name: 'visaNo', ...number, label: 'Visa Number' },
      { name: 'visaExp', ...date, label: 'Visa Expiration Date', minimumDate: 'today' },
      {
        name: 'countryVisa',
        ...countries,
        label: 'Visa Issuing Country',
        placeholder: 'Please Visa Issuing Country',
      },
    ]),
    ...given(bringsBaggage, [
      {
        name: 'baggageOnward',
        ...list,
        label: 'Onward Baggage',
        placeholder: 'Please select onward baggage',
        ...asked.onward,
      },
    ]),
    ...given(bringsBaggage && asked.isRoundTrip, [
      {
        name: 'baggageReturn',
        ...list,
        label: 'Return Baggage',
        placeholder: 'Please select return baggage',
        ...asked.back,
      },
    ]),
    ...given(kind === senior, [{ name: 'seniorNo', ...number, label: 'Senior ID Number' }]),
  ];
}

const given = (isAsked: boolean, fields: FormField<PassengerDetails>[]) => (isAsked ? fields : []);

/** All that is asked must be answered, but for the middle name; and the age must be right. */
export function passengerRules(kind: Kind, asked: Asked, values: PassengerDetails) {
  const { date, passportExp, visaExp, seniorFile } = values;
  const rules: Rules<PassengerDetails>[0] = {};
  for (const { name } of passengerFields(kind, asked)) rules[name] = required(values[name]);
  return {
    ...rules,
    middlename: false,
    date: [required(date), date && !hasAgeOf(kind, date) && kind.ageMessage],
    passportExp: [asked.needsPassport && required(passportExp), notPast(passportExp)],
    visaExp: [asked.needsPassport && required(visaExp), notPast(visaExp)],
    seniorFile: kind === senior && required(seniorFile),
  };
}
