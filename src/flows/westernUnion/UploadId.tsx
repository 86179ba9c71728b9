import { useState } from 'react';

import { FloatingDropdown } from '../../components/inputs/FloatingDropdown';
import { useForm } from '../../forms/useForm';
import type { Answer } from '../../store/request';
import { required } from '../../validators';
import { IdForm, type IdFormProps } from '../clients/IdForm';
import type { NewId } from '../clients/idRequests';
import type { Choices } from '../useChoices';

/** A new document, with the country that the registration doesn't ask for. */
export interface IssuedId extends NewId {
  country: string;
}

interface UploadIdProps<Reply> extends Omit<
  IdFormProps<Reply>,
  'buttonLabel' | 'onRegistered' | 'passes' | 'onDone' | 'children'
> {
  countries: Choices<string>;
  /** `id` is what was sent, whatever the form says by then. */
  onRegistered: (reply: Reply, id: IssuedId) => void;
}

/** Registers a document of the sender's, with its picture. */
export function UploadId<Reply>({ countries, register, onRegistered, ...form }: UploadIdProps<Reply>) {
  const { values, field, passes, empty } = useForm({ country: '' });
  const [sent, setSent] = useState<IssuedId>();

  function submit(id: NewId): Answer<Reply> {
    setSent({ ...id, country: values.country });
    return register(id);
  }

  return (
    <IdForm
      {...form}
      buttonLabel="Next"
      passes={() => passes({ country: required(values.country) })}
      onDone={empty}
      register={submit}
      onRegistered={(reply) => sent && onRegistered(reply, sent)}
    >
      <FloatingDropdown
        {...field('country')}
        label="ID Country Issued"
        icon="place"
        hasSearch
        {...countries}
      />
    </IdForm>
  );
}
