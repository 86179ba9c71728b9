import type { FormField } from '../../../../components/inputs/FormFields';
import { countries } from '../../../../countries';
import { EmploymentTypes, NatureOfWork } from '../../../../formLists';
import type { Details } from '../../application';

export const identificationFields: FormField<Details>[] = [
  { name: 'fname', label: 'First Name', disabled: true },
  { name: 'mname', label: 'Middle Name', disabled: true },
  { name: 'lname', label: 'Last Name', disabled: true },
  {
    name: 'nationality',
    label: 'Nationality',
    kind: 'list',
    options: countries.map(({ name }) => name.common),
    hasSearch: true,
  },
  { name: 'civilStatus', label: 'Civil Status', kind: 'list', options: ['Single', 'Married'] },
  { name: 'bdate', label: 'Date Of Birth', kind: 'date', format: 'YYYY-MM-DD', maximumDate: 'today' },
];

export const addressFields: FormField<Details>[] = [
  { name: 'addressZip', label: 'Zip Code' },
  { name: 'address', label: 'House Number and Street Address' },
];

export const workFields: FormField<Details>[] = [
  { name: 'employmentType', label: 'Employment Type', kind: 'list', options: EmploymentTypes },
  { name: 'role', label: 'Role' },
  { name: 'employer', label: 'Employer / Business' },
  { name: 'natureOfWork', label: 'Nature Of Work', kind: 'list', options: NatureOfWork, hasSearch: true },
];
