import type { FieldTable } from '../../../../components/inputs/FormFields';
import type { IdType } from '../../../../flows/clients/idRequests';
import type { Choices } from '../../../../flows/useChoices';
import type { PickedPicture } from '../../../../platform/pickPicture';
import { validators } from '../../../../validators';

/** What the service wants to know of a new account. All of it is sent, in this order. */
export const blankAccount = {
  fname: '',
  mname: '',
  lname: '',
  bdate: undefined as Date | undefined,
  gender: '',
  mobile: '',
  email: '',
  address: '',
  country: '',
  countryBirth: '',
  nationality: '',
  relationship: '',
  sourceFund: '',
  idType: undefined as (IdType & { name: string }) | undefined,
  idExpiration: undefined as Date | undefined,
  idNumber: '',
  photo: undefined as PickedPicture | undefined,
};

/** What it wants to know of the source of funds. */
export const blankFunds = {
  occupation: '',
  company: '',
  jobtitle: '',
  businessName: '',
  registrationDate: undefined as Date | undefined,
  natureBusiness: '',
  yearsInOperation: '',
  unemployed: '',
};

type Account = typeof blankAccount;
type Additional = Pick<Account, 'countryBirth' | 'nationality' | 'relationship'>;
type Id = Pick<Account, 'idType' | 'idNumber' | 'idExpiration'>;
type Person = Omit<Account, keyof Additional | keyof Id | 'sourceFund' | 'photo'>;

const letters = validators.letterOnlyWithSpace;
const day = { kind: 'date', format: 'YYYY/MM/DD', icon: 'date_icon' } as const;

export const personFields = (countries: Choices<string>): FieldTable<Person> => ({
  fname: { label: 'First Name', icon: 'user', filter: letters },
  mname: { label: 'Middle Name (Optional)', icon: 'user', filter: letters },
  lname: { label: 'Last Name', icon: 'user', filter: letters },
  mobile: { label: 'Mobile Number', kind: 'mobile' },
  bdate: { label: 'Birth Date', ...day, maximumDate: 'today' },
  gender: { label: 'Gender', icon: 'user', kind: 'list', options: ['Male', 'Female'] },
  country: { label: 'Country', icon: 'place', kind: 'list', ...countries, hasSearch: true },
  address: { label: 'Address', icon: 'place' },
  email: { label: 'Email Address', icon: 'email', keyboardType: 'email-address' },
});

export const additionalFields = (countries: Choices<string>): FieldTable<Additional> => ({
  countryBirth: { label: 'Country Birth', icon: 'place', kind: 'list', ...countries, hasSearch: true },
  nationality: { label: 'Nationality', icon: 'user', filter: letters },
  relationship: { label: 'Relationship', icon: 'user', filter: letters },
});

/** What each source of funds calls for. */
export const fundsFields: Record<string, Partial<FieldTable<typeof blankFunds>>> = {
  EMPLOYED: {
    occupation: { label: 'Occupation', icon: 'occu' },
    company: { label: 'Company Name', icon: 'occu' },
    jobtitle: { label: 'Job Title/Position', icon: 'occu' },
  },
  'SELF-EMPLOYED': {
    businessName: { label: 'Business Name', icon: 'occu' },
    registrationDate: { label: 'Registration Date', ...day, maximumDate: 'today' },
    natureBusiness: { label: 'Nature of Business', icon: 'occu' },
    yearsInOperation: { label: 'Years in Operation', icon: 'occu', keyboardType: 'numeric' },
  },
  UNEMPLOYED: {
    unemployed: {
      label: 'UNEMPLOYED',
      icon: 'occu',
      kind: 'list',
      options: ['REMITTANCE', 'PENSION', 'ALLOWANCE'],
    },
  },
};

export const idFields = (types: Choices<IdType>): FieldTable<Id> => ({
  idType: {
    label: 'ID Type',
    icon: 'ic_client',
    kind: 'list',
    ...types,
    options: types.options.map((type) => ({ ...type, name: type.description })),
  },
  idNumber: { label: 'ID Number', icon: 'hashtag' },
  idExpiration: { label: 'Expire Date', ...day, minimumDate: 'today' },
});
