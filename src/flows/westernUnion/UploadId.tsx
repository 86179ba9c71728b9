import { useState } from 'react';

import { InputDropdown } from '../../components/inputs/InputDropdown';
import { useForm } from '../../components/inputs/useForm';
import type { Answer } from '../../store/request';
import { required } from '../../validators';
import type { Country } from '../clients/countries';
import { IdForm, type IdFormProps } from '../clients/IdForm';
import type { NewId } from '../clients/idRequests';

/** A new document, with the country that the registration doesn't ask for. */
export interface IssuedId extends NewId {
  country: string;
}

interface UploadIdProps<Reply> extends Omit<
  IdFormProps<Reply>,
  'buttonLabel' | 'onRegistered' | 'passes' | 'children'
> {
  countries: readonly Country[];
  /** `id` is what was sent, whatever the form says by then. */
  onRegistered: (reply: Reply, id: IssuedId) => void;
}

/** Registers a document of the sender's, with its picture. */
export function UploadId<Reply>({ countries, register, onRegistered, ...form }: UploadIdProps<Reply>) {
  const { values, field, passes, empty } = useForm({ country: '' });
  const [sent, setSent] = useState<IssuedId>();
  const country = countries.find(({ cname }) => cname === values.country)?.cname;

  function submit(id: NewId): Answer<Reply> {
    setSent({ ...id, country: values.country });
    return register(id);
  }

  return (
    <IdForm
      {...form}
      buttonLabel="Next"
      passes={() => passes({ country: required(country) })}
      register={submit}
      onRegistered={(reply) => {
        empty();
        if (sent) onRegistered(reply, sent);
      }}
    >
      <InputDropdown
        {...field('country')}
        label="ID Country Issued"
        placeholder="Please select country"
        options={countries.map(({ cname }) => cname)}
        hasSearch
      />
    </IdForm>
  );
}
