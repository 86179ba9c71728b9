import type { FieldTable } from '../../../../components/inputs/FormFields';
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

type Fields = Partial<FieldTable<typeof blankAccount>>;

const letters = validators.letterOnlyWithSpace;
const day = { kind: 'date', format: 'YYYY/MM/DD', icon: 'date_icon' } as const;

export const personFields = (countries: Choices<string>): Fields => ({
  firstname: { label: 'First Name', filter: letters },
  middlename: { label: 'Middle Name (Optional)', filter: letters },
  lastname: { label: 'Last Name', filter: letters },
  mobileno: { label: 'Mobile Number', kind: 'mobile' },
  date: { label: 'Birth Date', ...day, maximumDate: 'today' },
  gender: { label: 'Gender', kind: 'list', options: ['Male', 'Female'] },
  country: { label: 'Country', kind: 'list', ...countries, hasSearch: true },
  address: { label: 'Address' },
  email: { label: 'Email Address', keyboardType: 'email-address' },
});

export const additionalFields = (countries: Choices<string>): Fields => ({
  countrybirth: { label: 'Country Birth', kind: 'list', ...countries, hasSearch: true },
  nationality: { label: 'Nationality', filter: letters },
  relationship: { label: 'Relationship', filter: letters },
});

/** What each source of funds calls for. */
export const fundsFields: Record<string, Partial<FieldTable<typeof blankFunds>>> = {
  EMPLOYED: {
    occupation: { label: 'Occupation' },
    company: { label: 'Company Name' },
    jobtitle: { label: 'Job Title/Position' },
  },
  'SELF-EMPLOYED': {
    businessName: { label: 'Business Name' },
    registrationDate: { label: 'Registration Date', ...day, maximumDate: 'today' },
    natureBusiness: { label: 'Nature of Business' },
    yearsInOperation: {
      label: 'Years in Operation',
      keyboardType: 'numeric',
      filter: validators.numberOnly,
    },
  },
  UNEMPLOYED: {
    unemployed: {
      label: 'UNEMPLOYED',
      kind: 'list',
      options: ['REMITTANCE', 'PENSION', 'ALLOWANCE'],
    },
  },
};

export const idFields = (types: Choices<IdType>): Fields => ({
  idType: {
    label: 'ID Type',
    kind: 'list',
    ...types,
    options: types.options.map((type) => ({ ...type, name: type.description })),
  },
  idNumber: { label: 'ID Number' },
  expireDate: { label: 'Expire Date', ...day, minimumDate: 'today' },
});
