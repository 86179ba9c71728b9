import type { FieldTable } from '../../components/inputs/FormFields';
import type { Rules } from '../../forms/Form';
import { manila } from '../../manila';
import { required, validators } from '../../validators';
import {
  securityQuestions,
  type Code,
  type Passwords,
  type Question,
  type Registration,
} from './registration';
import type { StepPageProps } from './StepPage';

/** What one step asks for. Whatever has a field must be answered, unless its rules say otherwise. */
export interface Part<Fields = Partial<FieldTable<Registration>>> {
  fields: Fields;
  rules?: (entered: Registration) => Rules<Registration>[0];
}

/** The same for a page. */
export interface PagePart<Asked> extends Part<FieldTable<Asked>>, Pick<StepPageProps, 'title'> {}

/** Copied from a receipt: signs may belong to it. */
const printed = { autoCapitalize: 'characters' } as const;

export const code: PagePart<Code> = {
  title: ['Registration\n', 'activation'],
  fields: {
    regcode: { ...printed, label: 'Registration Code' },
    pin: { label: 'Pin', autoCapitalize: 'none', kind: 'password' },
    trackno: { ...printed, label: 'AR/OR Tracking Number' },
  },
};

const secret = { autoCapitalize: 'none', kind: 'password' } as const;
const strength =
  'must be a minimum of 8 characters that contain upper case, lower case, number and special character';

export const passwords: PagePart<Passwords> = {
  title: ['Set up your\n', 'password'],
  fields: {
    loginpass: { ...secret, label: 'Login Password' },
    confloginpass: { ...secret, label: 'Confirm Login Password' },
    transpass: { ...secret, label: 'Transaction Password' },
    conftranspass: { ...secret, label: 'Confirm Transaction Password' },
  },
  rules: ({ loginpass, confloginpass, transpass, conftranspass }) => ({
    loginpass: [required(loginpass), !validators.passwordValidation(loginpass) && `${strength}.`],
    confloginpass: [required(confloginpass), confloginpass !== loginpass && 'Login password does not match'],
    transpass: [required(transpass), !validators.passwordValidation(transpass) && strength],
    conftranspass: [
      required(conftranspass),
      conftranspass !== transpass && 'Transaction password does not match',
    ],
  }),
};

export const question: PagePart<Question> = {
  title: ['Additional\n', 'information'],
  fields: {
    scode: {
      label: 'Security Question',
      placeholder: '-- Security Question --',
      kind: 'list',
      options: securityQuestions,
    },
    answer: { label: 'Answer', kind: 'password' },
  },
};

/** Who turns 18 today is of age from the first minute. */
export const ofAge = (birthdate?: Date) =>
  birthdate &&
  manila().endOf('day').diff(manila(birthdate), 'year') < 18 &&
  'You must be 18 years old or above';
