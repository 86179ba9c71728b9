import dayjs from 'dayjs';

import { picked } from '../../components/datepicker/dates';
import { check } from '../../validators';
import { registration } from './registration';
import { ofAge, passwordRules } from './rules';

it.each([
  ['today', 0, false],
  ['tomorrow', 1, 'You must be 18 years old or above'],
])('lets in who turns 18 %s: %s', (_, days, message) => {
  const birthday = dayjs().subtract(18, 'year').add(days, 'day').toDate();
  expect(ofAge(picked(birthday, 'date'))).toBe(message);
});

const strength =
  'must be a minimum of 8 characters that contain upper case, lower case, number and special character';

it.each([
  ['', '', { login: 'This field is required.', confirmed: 'This field is required.' }],
  ['Abcdef1#', 'Abcdef1#', {}],
  ['Abcdef1_', 'Abcdef1_', { login: `${strength}.`, transaction: strength }],
  ['Abcde1#', 'Abcde1#', { login: `${strength}.`, transaction: strength }],
  ['Abcdef1#', 'Abcdef1', { confirmed: 'Login password does not match' }],
])(
  'judges the password "%s", repeated as "%s"',
  (password, repeated, { login, transaction = login, confirmed }: Record<string, string>) => {
    const typed = {
      ...registration.values,
      loginpass: password,
      confloginpass: repeated,
      transpass: password,
    };
    expect(check(passwordRules({ ...typed, conftranspass: password }))).toEqual({
      loginpass: login,
      confloginpass: confirmed,
      transpass: transaction,
      conftranspass: password ? undefined : login,
    });
  },
);
