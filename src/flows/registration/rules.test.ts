import dayjs from 'dayjs';

import { picked } from '../../components/datepicker/dates';
import { check } from '../../validators';
import { registration } from './registration';
import { ofAge, passwordRules } from './rules';

it('lets in who turns 18 today, but not tomorrow', () => {
  const birthday = dayjs().subtract(18, 'year');
  expect(ofAge(picked(birthday.toDate(), 'date'))).toBe(false);
  expect(ofAge(picked(birthday.add(1, 'day').toDate(), 'date'))).toContain('18 years');
});

it('wants strong passwords, each typed twice', () => {
  const messages = (loginpass: string, confloginpass: string, transpass: string, conftranspass: string) => {
    const typed = { loginpass, confloginpass, transpass, conftranspass };
    return check(passwordRules({ ...registration.values, ...typed }));
  };
  const [good, missing, weak] = ['Abcdef1#', 'This field is required.', expect.stringMatching(/^must be/)];
  expect(messages(good, good, good, good)).toEqual({});
  expect(messages('', '', '', '')).toEqual({
    loginpass: missing,
    confloginpass: missing,
    transpass: missing,
    conftranspass: missing,
  });
  expect(messages('Abcdef1_', 'Abcdef1_', 'Abcde1#', 'Abcde1#')).toEqual({
    loginpass: weak,
    transpass: weak,
  });
  expect(messages(good, `${good} `, good, '')).toEqual({
    confloginpass: 'Login password does not match',
    conftranspass: missing,
  });
});
