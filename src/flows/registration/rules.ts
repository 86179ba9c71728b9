import { manila } from '../../manila';
import { required, validators } from '../../validators';
import type { Registration } from './registration';

// The messages of the steps, for `passes`. What a wizard asks otherwise, it lays over them.

export const personRules = ({ fname, lname, bdate, address, username, email }: Registration) => ({
  fname: required(fname),
  lname: required(lname),
  bdate: required(bdate),
  address: required(address),
  username: required(username),
  email: [required(email), !validators.emailChecker(email) && 'Invalid Email'],
});

/** Who turns 18 today is of age from the first minute. */
export const ofAge = (bdate?: Date) =>
  bdate && manila().endOf('day').diff(manila(bdate), 'year') < 18 && 'You must be 18 years old or above';

export const codeRules = ({ registrationcode, regpin, trackingno }: Registration) => ({
  registrationcode: required(registrationcode),
  regpin: required(regpin),
  trackingno: required(trackingno),
});

const strength =
  'must be a minimum of 8 characters that contain upper case, lower case, number and special character';

export const passwordRules = (typed: Registration) => ({
  loginpass: [required(typed.loginpass), !validators.passwordValidation(typed.loginpass) && `${strength}.`],
  confloginpass: [
    required(typed.confloginpass),
    typed.confloginpass !== typed.loginpass && 'Login password does not match',
  ],
  transpass: [required(typed.transpass), !validators.passwordValidation(typed.transpass) && strength],
  conftranspass: [
    required(typed.conftranspass),
    typed.conftranspass !== typed.transpass && 'Transaction password does not match',
  ],
});

export const networkRules = ({ directreferral, placement, position }: Registration) => ({
  directreferral: required(directreferral),
  placement: required(placement),
  position: required(position),
});

export const questionRules = ({ question, answer }: Registration) => ({
  question: required(question),
  answer: required(answer),
});
