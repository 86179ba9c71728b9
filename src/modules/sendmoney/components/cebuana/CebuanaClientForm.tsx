import { useState } from 'react';

import { BasicInfo } from '../../../../components/dialogs/BasicInfo';
import type { FieldTable } from '../../../../components/inputs/FormFields';
import { ClientForm, type ClientFormProps } from '../../../../flows/clients/ClientForm';
import type { Person } from '../../../../flows/clients/person';
import { validators } from '../../../../validators';
import { blankCebuanaClient, type NewCebuanaClient } from '../../requests/cebuana';

interface CebuanaClientFormProps {
  person: Person;
  register: ClientFormProps<NewCebuanaClient, unknown>['register'];
  /** The member has read that the client is registered. */
  onClose: () => void;
}

/** Registers a client with Cebuana. */
export function CebuanaClientForm({ person, register, onClose }: CebuanaClientFormProps) {
  const [isRegistered, setIsRegistered] = useState(false);
  return (
    <>
      <ClientForm
        person={person}
        initial={blankCebuanaClient}
        fields={fields}
        rules={() => ({ mname: false })}
        register={register}
        onRegistered={() => setIsRegistered(true)}
        buttonLabel="Register"
      />
      <BasicInfo visible={isRegistered} message={`${person} registration success!`} onClose={onClose} />
    </>
  );
}

const { name: filter } = validators;
const fields: FieldTable<NewCebuanaClient> = {
  fname: { label: 'First Name', icon: 'user', filter },
  mname: { label: 'Middle Name (Optional)', icon: 'user', filter },
  lname: { label: 'Last Name', icon: 'user', filter },
  mobile: { label: 'Mobile Number', kind: 'mobile' },
  birthdate: {
    label: 'Birth Date',
    kind: 'date',
    icon: 'date_icon',
    format: 'YYYY/MM/DD',
    maximumDate: 'today',
  },
  transpass: { label: 'Transaction Password', kind: 'password', icon: 'translock' },
};
