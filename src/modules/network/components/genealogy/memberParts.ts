import type { FieldTable } from '../../../../components/inputs/FormFields';
import * as parts from '../../../../flows/registration/parts';
import type { Person } from '../../../../flows/registration/registration';
import { required, validators } from '../../../../validators';

// What the dialogs ask for in another way than the pages of the other wizards.

const { name: filter } = validators;

export const person: parts.Part<FieldTable<Person>> = {
  fields: {
    firstname: { label: 'First Name', filter },
    middlename: { label: 'Middle Name', filter },
    lastname: { label: 'Last Name', filter },
    username: { label: 'Username', autoCapitalize: 'none' },
    birthdate: { label: 'Birthdate', kind: 'date', format: 'YYYY/MM/DD', maximumDate: 'today' },
    address: { label: 'Address' },
    email: { label: 'Email', keyboardType: 'email-address', autoCapitalize: 'none' },
  },
  rules: ({ email }) => ({
    middlename: false,
    email: [required(email), !validators.emailChecker(email) && 'Invalid Email'],
  }),
};

export const code: parts.Part = {
  fields: { ...parts.code.fields, pin: { ...parts.code.fields.pin, label: 'PIN' } },
};

export const passwords: parts.Part = {
  fields: parts.passwords.fields,
  // Here a password that was typed once only counts as one that differs.
  rules: (entered) => ({
    ...parts.passwords.rules?.(entered),
    confloginpass: [
      entered.confloginpass !== entered.loginpass && 'Login password does not match.',
      required(entered.confloginpass),
    ],
    conftranspass: [
      entered.conftranspass !== entered.transpass && 'Transaction password does not match.',
      required(entered.conftranspass),
    ],
  }),
};

export const question: parts.Part = {
  fields: { ...parts.question.fields, answer: { label: 'Answer' } },
};
