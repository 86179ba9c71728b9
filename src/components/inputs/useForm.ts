import { createRef, useState, type RefObject } from 'react';

import { check, type Messages } from '../../validators';
import type { Focusable } from './sight';

/** What a field of a form shows, and how it answers. */
export interface Field<Value> {
  value: Value;
  error?: string;
  onChangeText: (value: Value) => void;
  ref: RefObject<Focusable | null>;
}

type Fields<Values> = { [Name in keyof Values]: Field<Values[Name]> };

/**
 * Keeps what is entered into a form, and the messages under its fields:
 *
 *     const { values, field, passes } = useForm({ username: '', password: '' });
 *     const onSubmit = () => passes({ username: required(values.username) }) && send(values);
 *     <InputField label="Username" {...field('username')} />
 *
 * What `field` gives stays the same object until that field changes: so a keystroke redraws one field.
 */
export function useForm<Values extends object>(initial: Values) {
  type Name = keyof Values & string;
  const [fields, setFields] = useState(() => fieldsOf(initial, edit));

  function edit(name: Name, part: Partial<Field<Values[Name]>>) {
    setFields((last) => ({ ...last, [name]: { ...last[name], ...part } }));
  }

  /** Gives the first field that is wrong. */
  function show(messages: Messages<Name>) {
    let first: RefObject<Focusable | null> | undefined;
    for (const name in fields) {
      const { error, ref } = fields[name];
      if (error !== messages[name]) edit(name, { error: messages[name] });
      if (messages[name]) first ??= ref;
    }
    return first;
  }

  return {
    values: valuesOf(fields),
    field: <Wanted extends Name>(name: Wanted) => fields[name],
    /** Shows what is wrong, takes the member to the first such field, and tells whether nothing is. */
    passes(...form: Parameters<typeof check<Name>>) {
      const wrong = show(check(...form));
      wrong?.current?.focus();
      return !wrong;
    },
    clear() {
      show({});
    },
    empty: () => setFields(fieldsOf(initial, edit)),
  };
}

function fieldsOf<Values extends object>(
  values: Values,
  edit: (name: keyof Values & string, part: { value: Values[keyof Values & string] }) => void,
): Fields<Values>;
function fieldsOf(values: object, edit: (name: string, part: { value: unknown }) => void) {
  const fields = Object.entries(values).map(([name, value]) => {
    const field: Field<unknown> = {
      value,
      onChangeText: (next) => edit(name, { value: next }),
      ref: createRef(),
    };
    return [name, field];
  });
  return Object.fromEntries(fields);
}

function valuesOf<Values extends object>(fields: Fields<Values>): Values;
function valuesOf(fields: Record<string, Field<unknown>>) {
  return Object.fromEntries(Object.entries(fields).map(([name, { value }]) => [name, value]));
}
