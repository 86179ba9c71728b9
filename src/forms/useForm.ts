import { useContext, useState, useSyncExternalStore } from 'react';

import { Draft, FlowContext } from './Draft';
import { Form, valuesOf, type Field } from './Form';
import { useEntered } from './entered';

interface Entered<Values> extends Pick<Form<Values & object>, 'set' | 'passes' | 'clear' | 'empty'> {
  values: Values;
  field: <Name extends keyof Values & string>(name: Name) => Field<Values[Name]>;
}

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
export function useForm<Values extends object>(given: Draft<Values>): Entered<Values>;
export function useForm<Values extends object>(given: Values | Form<Values>): Entered<Values>;
export function useForm<Values extends object>(
  given: Values | Form<Values> | Draft<Values>,
): Entered<Values> {
  const flow = useContext(FlowContext);
  const kept = given instanceof Draft ? given.in(flow) : given;
  const [own] = useState(() => (kept instanceof Form ? kept : new Form(kept)));
  const form = kept instanceof Form ? kept : own;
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
