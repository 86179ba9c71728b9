import type { Id } from '../../api/answers';
import { philippines, type Country } from '../../countries';
import { deviceId } from '../../platform/device';
import { draft } from '../../store/draft';

export type AccountType = 'Retailer' | 'Dealer';

/** What the steps of a registration ask for. Each wizard asks for its part of it. */
export interface Registration {
  acctype: AccountType;
  /** the account type whose details are open */
  viewmore: AccountType | '';
  country: Country;
  /** without the dialling code, and the zero that takes its place at home */
  mobile: string;
  /** names the one-time code while it is awaited */
  codeId: Id;
  code: string;
  registrationcode: string;
  regpin: string;
  trackingno: string;
  fname: string;
  mname: string;
  lname: string;
  bdate: Date | undefined;
  address: string;
  username: string;
  email: string;
  loginpass: string;
  confloginpass: string;
  transpass: string;
  conftranspass: string;
  /** the sponsor's member code */
  directreferral: string;
  /** the member code of the upline, on whose left or right the new member will stand */
  placement: string;
  position: 'L' | 'R' | '';
  question: string;
  answer: string;
}

/** Shared by all steps; only one wizard is open at a time. */
export const registration = draft<Registration>({
  acctype: 'Retailer',
  viewmore: '',
  country: philippines,
  mobile: '',
  codeId: '',
  code: '',
  registrationcode: '',
  regpin: '',
  trackingno: '',
  fname: '',
  mname: '',
  lname: '',
  bdate: undefined,
  address: '',
  username: '',
  email: '',
  loginpass: '',
  confloginpass: '',
  transpass: '',
  conftranspass: '',
  directreferral: '',
  placement: '',
  position: '',
  question: '',
  answer: '',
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

/** Whose the new account is. Its fields travel in this order. */
export interface Owner {
  lastname: string;
  firstname: string;
  middlename: string;
  birthdate: string;
  zipcode: string;
  mobileno: string;
  email: string;
  address: string;
  /** the code by which the mobile number was proved */
  m_code?: string;
  /** the country of the mobile number */
  c_code?: string;
}

/** The form that asks for an account: what was typed, and what a wizard says of the owner. */
export function dealerRegistration(
  typed: Registration,
  { m_code = '', c_code = 'PH', ...owner }: Owner,
  last: readonly ('scode' | 'answer' | 'trackno')[] = ['scode', 'answer', 'trackno'],
) {
  const proofs = {
    scode: securityQuestions.indexOf(typed.question) + 1,
    answer: typed.answer,
    trackno: typed.trackingno,
  };
  return {
    dev_id: deviceId(),
    actionId: 'qrx_registration_service/dealer_register_v2',
    username: typed.username,
    loginpass: typed.loginpass,
    transpass: typed.transpass,
    ...owner,
    pin: typed.regpin,
    regcode: typed.registrationcode,
    directReferral: typed.directreferral,
    placement: typed.placement,
    position: typed.position,
    ...Object.fromEntries(last.map((name) => [name, proofs[name]])),
    m_code,
    c_code,
  };
}
