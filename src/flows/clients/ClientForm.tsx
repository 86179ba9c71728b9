import { useEffect, useState, type ReactNode } from 'react';

import type { RequestError } from '../../api/RequestError';
import { answerAll } from '../../components/inputs/answerAll';
import { FormFields, type FieldTable } from '../../components/inputs/FormFields';
import { SheetScreen } from '../../components/SheetScreen';
import { StepButtons } from '../../components/StepButtons';
import { toLastStep } from '../../components/toLastStep';
import { useDraft } from '../../forms/Draft';
import { Form, type Rules } from '../../forms/Form';
import { useForm } from '../../forms/useForm';
import type { Answer } from '../../store/request';
import { useRequest } from '../../store/useRequest';
import type { Person } from './person';
import { unclearClient } from './unclearClient';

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
  const unclear = useDraft(unclearClient);
  const [form] = useState(() => {
    const begun = initial instanceof Form ? initial : new Form(initial);
    const { sent } = unclear.values;
    if (sent?.subject === begun.note().subject) begun.recall(sent);
    return begun;
  });
  const { values, field, passes } = useForm(form);
  const [lost, setLost] = useState(unclear.values.sent);
  const registration = useRequest(register, {
    onReply: onRegistered,
    onTold,
    onFailure,
    onUnclear: () => setLost(unclear.values.sent),
    onDone: unclear.empty,
  });
  const { refusal } = registration;
  // What an earlier try has left open, a refusal doesn't settle.
  useEffect(() => {
    if (refusal) unclear.set({ sent: lost });
  }, [refusal, lost, unclear]);

  function submit() {
    const isRight = passes({ ...(fields && answerAll(fields, values)), ...rules?.(values) });
    if (!isRight) return;
    unclear.set({ sent: form.note() });
    registration.ask(values);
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
