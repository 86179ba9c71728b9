import { deviceId } from '../../platform/device';
import { draft } from '../../store/draft';

/** Whose the new account is. */
export interface Person {
  username: string;
  lastname: string;
  firstname: string;
  middlename: string;
  birthdate: Date | undefined;
  email: string;
  address: string;
}

export interface Passwords {
  loginpass: string;
  confloginpass: string;
  transpass: string;
  conftranspass: string;
}

/** The registration code pays for the account. */
export interface Code {
  regcode: string;
  pin: string;
  trackno: string;
}

/** Where in the network the new member will stand. */
export interface Place {
  /** the sponsor's member code */
  directReferral: string;
  /** the member code of the upline, on whose left or right it is */
  placement: string;
  position: 'L' | 'R' | '';
}

/** By which the new member can be known again. */
export interface Question {
  scode: string;
  answer: string;
}

/** What the steps of a registration ask for. Each wizard asks for its part of it. */
export interface Registration extends Person, Passwords, Code, Place, Question {
  /** Nobody is asked for it, but the server wants one. */
  zipcode: string;
  mobileno: string;
  /** the code by which the mobile number was proved */
  m_code: string;
}

/** Shared by all steps; only one wizard is open at a time. All of it is sent, in this order. */
export const registration = draft<Registration>({
  username: '',
  loginpass: '',
  confloginpass: '',
  transpass: '',
  conftranspass: '',
  lastname: '',
  firstname: '',
  middlename: '',
  birthdate: undefined,
  zipcode: '3003',
  mobileno: '',
  email: '',
  address: '',
  pin: '',
  regcode: '',
  directReferral: '',
  placement: '',
  position: '',
  scode: '',
  answer: '',
  trackno: '',
  m_code: '',
});

/** The server knows each by its place, counted from 1. */
export const securityQuestions = [
  'What is the name of your favorite pet?',
  "What is your mother's maiden name?",
  'Who was your first teacher?',
  'When is your wedding anniversary?',
  'Who is your favorite uncle?',
  'Who is your favorite auntie?',
  'Who is your favorite author?',
];

/** The server wants its dates as texts. */
type Dates = { [Name in keyof Registration as Date extends Registration[Name] ? Name : never]: string };

/** What a wizard knows without asking, or sends in a form of its own. */
export interface Known extends Partial<Omit<Registration, keyof Dates>>, Dates {
  /** the country of the mobile number */
  c_code?: string;
}

/**
 * The form that asks for an account: all that was entered, but for the passwords' second time, and the blanks that
 * keyboards put behind a user name.
 */
export function dealerRegistration(
  { confloginpass: _, conftranspass: __, ...entered }: Registration,
  known: Known,
) {
  return {
    dev_id: deviceId(),
    actionId: 'qrx_registration_service/dealer_register_v2',
    ...entered,
    username: entered.username.trim(),
    c_code: 'PH',
    ...known,
    scode: securityQuestions.indexOf(entered.scode) + 1,
  };
}
