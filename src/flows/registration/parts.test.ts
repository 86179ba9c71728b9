import { manila, manilaTime } from '../../manila';
import { check } from '../../validators';
import { ofAge, passwords } from './parts';
import { registration } from './registration';

it('lets in who turns 18 today, but not tomorrow', () => {
  const birthday = manila().subtract(18, 'year');
  const noonOf = (day: typeof birthday) => manilaTime(day.format('YYYY-MM-DDT12:00:00'));
  expect(ofAge(noonOf(birthday))).toBe(false);
  expect(ofAge(noonOf(birthday.add(1, 'day')))).toContain('18 years');
});

it('wants strong passwords, each typed twice', () => {
  const messages = (loginpass: string, confloginpass: string, transpass: string, conftranspass: string) => {
    const typed = { loginpass, confloginpass, transpass, conftranspass };
    return check(passwords.rules?.({ ...registration.initial, ...typed }) ?? {});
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
