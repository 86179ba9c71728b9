import type { FormField } from '../../../../components/inputs/FormFields';
import type { IdType } from '../../../../flows/clients/idRequests';
import type { Choices } from '../../../../flows/clients/useChoices';
import type { PickedPicture } from '../../../../platform/pickPicture';
import { validators } from '../../../../validators';

export const blankAccount = {
  firstname: '',
  middlename: '',
  lastname: '',
  mobileno: '',
  date: undefined as Date | undefined,
  gender: '',
  country: '',
  address: '',
  email: '',
  countrybirth: '',
  nationality: '',
  relationship: '',
  sourceoffund: '',
  photo: undefined as PickedPicture | undefined,
  idType: undefined as (IdType & { name: string }) | undefined,
  idNumber: '',
  expireDate: undefined as Date | undefined,
};

export const blankFunds = {
  unemployed: '',
  occupation: '',
  company: '',
  jobtitle: '',
  businessName: '',
  registrationDate: undefined as Date | undefined,
  natureBusiness: '',
  yearsInOperation: '',
};

type Fields = FormField<typeof blankAccount>[];

const letters = validators.letterOnlyWithSpace;
const day = { kind: 'date', format: 'YYYY/MM/DD', icon: 'date_icon' } as const;

export const personFields = (countries: Choices<string>): Fields => [
  { name: 'firstname', label: 'First Name', filter: letters },
  { name: 'middlename', label: 'Middle Name (Optional)', filter: letters },
  { name: 'lastname', label: 'Last Name', filter: letters },
  { name: 'mobileno', label: 'Mobile Number', kind: 'mobile' },
  { name: 'date', label: 'Birth Date', ...day, maximumDate: 'today' },
  { name: 'gender', label: 'Gender', kind: 'list', options: ['Male', 'Female'] },
  { name: 'country', label: 'Country', kind: 'list', ...countries, hasSearch: true },
  { name: 'address', label: 'Address' },
  { name: 'email', label: 'Email Address', keyboardType: 'email-address' },
];

export const additionalFields = (countries: Choices<string>): Fields => [
  { name: 'countrybirth', label: 'Country Birth', kind: 'list', ...countries, hasSearch: true },
  { name: 'nationality', label: 'Nationality', filter: letters },
  { name: 'relationship', label: 'Relationship', filter: letters },
];

/** What each source of funds calls for. */
export const fundsFields: Record<string, FormField<typeof blankFunds>[]> = {
  EMPLOYED: [
    { name: 'occupation', label: 'Occupation' },
    { name: 'company', label: 'Company Name' },
    { name: 'jobtitle', label: 'Job Title/Position' },
  ],
  'SELF-EMPLOYED': [
    { name: 'businessName', label: 'Business Name' },
    { name: 'registrationDate', label: 'Registration Date', ...day, maximumDate: 'today' },
    { name: 'natureBusiness', label: 'Nature of Business' },
    {
      name: 'yearsInOperation',
      label: 'Years in Operation',
      keyboardType: 'numeric',
      filter: validators.numberOnly,
    },
  ],
  UNEMPLOYED: [
    {
      name: 'unemployed',
      label: 'UNEMPLOYED',
      kind: 'list',
      options: ['REMITTANCE', 'PENSION', 'ALLOWANCE'],
    },
  ],
};

export const idFields = (types: Choices<IdType>): Fields => [
  {
    name: 'idType',
    label: 'ID Type',
    kind: 'list',
    ...types,
    options: types.options.map((type) => ({ ...type, name: type.description })),
  },
  { name: 'idNumber', label: 'ID Number' },
  { name: 'expireDate', label: 'Expire Date', ...day, minimumDate: 'today' },
];
