import type { ReactNode } from 'react';

import type { RequestError } from '../../api/RequestError';
import { answerAll } from '../../components/inputs/answerAll';
import { FormFields, type FieldTable } from '../../components/inputs/FormFields';
import { SheetScreen } from '../../components/SheetScreen';
import { StepButtons } from '../../components/StepButtons';
import { toLastStep } from '../../components/toLastStep';
import type { Form, Rules } from '../../forms/Form';
import { useForm } from '../../forms/useForm';
import type { Answer } from '../../store/request';
import { useRequest } from '../../store/useRequest';
import type { Person } from './person';

export interface ClientFormProps<Values extends object, Reply> {
  person: Person;
  initial: Values | Form<Values>;
  /** Whatever has a field must be answered, unless the rules say otherwise. */
  fields?: FieldTable<Values>;
  rules?: (values: Values) => Rules<Values>[0];
  register: (values: Values) => Answer<Reply>;
  onRegistered?: (reply: Reply) => void;
  /** in its place, where the request tells it */
  onTold?: () => void;
  /** in place of the common alert */
  onFailure?: (error: RequestError) => void;
  buttonLabel?: string;
  /** Draws the fields, where they don't stand in one row. */
  children?: (form: Pick<ReturnType<typeof useForm<Values>>, 'values' | 'field'>) => ReactNode;
}

/** Registers a new client. */
export function ClientForm<Values extends object, Reply>({
  person,
  initial,
  fields,
  rules,
  register,
  onRegistered,
  onTold,
  onFailure,
  buttonLabel = 'Proceed',
  children,
}: ClientFormProps<Values, Reply>) {
  const { values, field, passes } = useForm(initial);
  const registration = useRequest(register, { onReply: onRegistered, onTold, onFailure });

  function submit() {
    const isRight = passes({ ...(fields && answerAll(fields, values)), ...rules?.(values) });
    if (isRight) registration.ask(values);
  }

  return (
    <SheetScreen
      heading={`${person} Form`}
      isLocked={registration.isBusy}
      foot={<StepButtons label={buttonLabel} isBusy={registration.isBusy} onNext={submit} {...toLastStep} />}
    >
      {children ? children({ values, field }) : fields && <FormFields fields={fields} field={field} />}
    </SheetScreen>
  );
}
