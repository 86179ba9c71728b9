import { useState } from 'react';

import type { FieldTable } from '../../components/inputs/FormFields';
import { Form } from '../../forms/Form';
import { required, validators } from '../../validators';
import { ClientForm, type ClientFormProps } from './ClientForm';
import { blankClient, type NewClient } from './clientRequests';
import type { Person } from './person';
import type { RemittanceClient } from './RemittanceClient';

type Registration = ClientFormProps<NewClient, RemittanceClient>;

interface RemittanceClientFormProps
  extends FieldOptions, Pick<Registration, 'register' | 'onRegistered' | 'onFailure'> {}

export interface FieldOptions {
  person: Person;
  /** what the names take */
  nameFilter?: (text: string) => string;
  middleName?: string;
  /** The mobile number is typed whole, not behind its "+63". */
  hasWholeNumber?: boolean;
}

/** Registers a client with the network, under whom most partners' services know the same person. */
export function RemittanceClientForm({
  register,
  onRegistered,
  onFailure,
  ...options
}: RemittanceClientFormProps) {
  const [form] = useState(() => new Form(blankClient));
  return (
    <ClientForm
      person={options.person}
      initial={form}
      fields={fieldsFor(options)}
      rules={rules}
      register={register}
      onRegistered={(client) => {
        // Back leads here again, to what was entered, but for its approval.
        form.empty('transpass');
        onRegistered?.(client);
      }}
      onFailure={onFailure}
    />
  );
}

function fieldsFor({
  person,
  nameFilter: filter,
  middleName = person === 'Sender' ? 'Middle Name (Optional)' : 'Middle Name Optional',
  hasWholeNumber,
}: FieldOptions): FieldTable<NewClient> {
  const address = { label: 'Address', icon: 'place' } as const;
  const gender = { label: 'Gender', icon: 'user', kind: 'list', options: ['Male', 'Female'] } as const;
  return {
    firstname: { label: 'First Name', icon: 'user', filter },
    middlename: { label: middleName, icon: 'user', filter },
    lastname: { label: 'Last Name', icon: 'user', filter },
    mobileno: {
      label: 'Mobile Number',
      ...(hasWholeNumber
        ? { icon: 'mobile1', maxLength: 11, filter: validators.mobileNumber }
        : { kind: 'mobile' }),
    },
    email: { label: 'Email Address', icon: 'email', keyboardType: 'email-address' },
    birthday: {
      label: 'Birth Date',
      kind: 'date',
      icon: 'date_icon',
      format: 'YYYY/MM/DD',
      maximumDate: 'today',
    },
    ...(person === 'Sender' ? { address, gender } : { gender, address }),
    country: {
      label: 'Country',
      icon: 'place',
      kind: 'list',
      options: ['Philippines', 'Singapore', 'Qatar'],
    },
    transpass: { label: 'Transaction Password', kind: 'password', icon: 'translock' },
  };
}

const rules: Registration['rules'] = ({ email }) => ({
  middlename: false,
  email: [required(email), !validators.emailChecker(email) && 'Invalid Email'],
});
