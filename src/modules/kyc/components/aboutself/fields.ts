import type { FieldTable } from '../../../../components/inputs/FormFields';
import { countries } from '../../../../countries';
import { EmploymentTypes, NatureOfWork } from '../../../../formLists';
import type { Details } from '../../application';

export const identificationFields: Partial<FieldTable<Details>> = {
  fname: { label: 'First Name', disabled: true },
  mname: { label: 'Middle Name', disabled: true },
  lname: { label: 'Last Name', disabled: true },
  nationality: {
    label: 'Nationality',
    kind: 'list',
    options: countries.map(({ name }) => name.common),
    hasSearch: true,
  },
  civilStatus: { label: 'Civil Status', kind: 'list', options: ['Single', 'Married'] },
  bdate: { label: 'Date Of Birth', kind: 'date', format: 'YYYY-MM-DD', maximumDate: 'today' },
};

export const addressFields: Partial<FieldTable<Details>> = {
  addressZip: { label: 'Zip Code' },
  address: { label: 'House Number and Street Address' },
};

export const workFields: Partial<FieldTable<Details>> = {
  employmentType: { label: 'Employment Type', kind: 'list', options: EmploymentTypes },
  role: { label: 'Role' },
  employer: { label: 'Employer / Business' },
  natureOfWork: { label: 'Nature Of Work', kind: 'list', options: NatureOfWork, hasSearch: true },
};
