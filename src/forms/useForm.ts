import { useState, useSyncExternalStore } from 'react';

import { Form, valuesOf } from './Form';
import { useEntered } from './entered';

/**
 * Keeps what is entered into a form, and the messages under its fields:
 *
 *     const { values, field, passes } = useForm({ username: '', password: '' });
 *     const onSubmit = () => passes({ username: required(values.username) }) && send(values);
 *     <InputField label="Username" {...field('username')} />
 *
 * It ends with the screen, unless it is a `draft`, which the steps of a flow share. What `field` gives stays the same
 * object until that field changes: so a keystroke redraws one field.
 */
export function useForm<Values extends object>(given: Values | Form<Values>) {
  const [own] = useState(() => (given instanceof Form ? given : new Form(given)));
  const form = given instanceof Form ? given : own;
  const fields = useSyncExternalStore(form.watch, () => form.fields);
  useEntered(form);
  const { set, passes, clear, empty } = form;
  return {
    values: valuesOf(fields),
    field: <Name extends keyof Values & string>(name: Name) => fields[name],
    set,
    passes,
    clear,
    empty,
  };
}
