import { createRef, type RefObject } from 'react';

import { check, type Messages } from '../validators';
import { Watched } from '../Watched';
import { isAwaited } from './awaited';
import { isSecret, type Focusable } from './sight';

/** What a field of a form shows, and how it answers. */
export interface Field<Value> {
  value: Value;
  error?: string;
  onChangeText: (value: Value) => void;
  ref: RefObject<Focusable | null>;
}

type Fields<Values> = { [Name in keyof Values]: Field<Values[Name]> };

/** A form's rules, as `check` takes them. */
export type Rules<Values> = Parameters<typeof check<keyof Values & string>>;

/** How often anything was entered. No clock tells what came last: a member may set it back. */
let edits = 0;

/** What is entered into a form, and the messages under its fields. Screens draw it by `useForm`. */
export class Form<Values extends object> extends Watched {
  fields: Fields<Values>;
  /** which edit of all forms was its last one; a password only approves the rest */
  editedAt = 0;

  /** Of a private one, such as a card, nothing is ever written down. */
  readonly isPrivate: boolean;
  /** Of one that says where a member is, nothing was entered: what is done doesn't empty it. */
  readonly isPlace: boolean;

  constructor(
    private readonly initial: Values,
    { isPrivate = false, isPlace = false } = {},
  ) {
    super();
    this.isPrivate = isPrivate;
    this.isPlace = isPlace;
    this.fields = this.fieldsOf(initial);
  }

  get values(): Values {
    return valuesOf(this.fields);
  }

  /** Names that are none of the form's own are kept behind these: a server may have other fields by now. */
  set = (values: Partial<Values>) => {
    this.fields = { ...this.fields, ...this.fieldsOf(values), ...this.fields };
    for (const name in values) this.enter(name, { value: values[name] });
  };

  /** Shows what is wrong, takes the member to the first such field, and tells whether nothing is. */
  passes = (...rules: Rules<Values>) => {
    const messages = check(...rules);
    // Rules say what a text must be. Whether it is too long, its field knows.
    for (const name in this.fields) {
      const trouble = this.fields[name].ref.current?.trouble;
      if (trouble) messages[name] = trouble;
    }
    this.show(messages)?.focus();
    // Also a message for a name that the form doesn't know forbids to go on.
    return Object.keys(messages).length === 0;
  };

  /** Gives the first field that is wrong: rules are told in the order in which a screen asks. */
  show(messages: Messages<keyof Values & string>) {
    const order = Object.keys(messages);
    const wrong: (Focusable | null)[] = [];
    for (const name in this.fields) {
      const { error, ref } = this.fields[name];
      if (error !== messages[name]) this.edit(name, { error: messages[name] });
      if (messages[name]) wrong[order.indexOf(name)] = ref.current;
    }
    return wrong.find(Boolean);
  }

  clear = () => {
    this.show({});
  };

  /** Forgets all that was entered, or what the named fields hold. */
  empty = (...names: (keyof Values & string)[]) => {
    if (this.isPlace) return;
    const fields = this.fieldsOf(this.initial);
    const kept = names.length > 0 ? this.fields : fields;
    this.fields = { ...kept, ...Object.fromEntries(names.map((name) => [name, fields[name]])) };
    this.changed();
  };

  /** Whoever goes on approves anew. */
  emptySecrets = () => {
    for (const name in this.fields) if (isSecret(this.fields[name].ref)) this.empty(name);
  };

  /** What may be written down of it. */
  note = () => noteOf(this.fields, this.initial);

  /** Takes what was written down of a form about the same. */
  recall(note: Note) {
    fill(this.fields, note);
  }

  private enter<Name extends keyof Values>(name: Name, part: Partial<Field<Values[Name]>>) {
    if (!this.isPlace && !isSecret(this.fields[name].ref)) this.editedAt = ++edits;
    const before = this.fields[name].value;
    // What was wrong is another text now.
    this.edit(name, { ...part, error: undefined });
    for (const other in this.fields) {
      const { value, error } = this.fields[other];
      // Nor is it still wrong that two fields are alike, or differ, once that has changed.
      if (error && value && isSame(value, before) !== isSame(value, part.value)) {
        this.edit(other, { error: undefined });
      }
    }
  }

  private edit<Name extends keyof Values>(name: Name, part: Partial<Field<Values[Name]>>) {
    this.fields = { ...this.fields, [name]: { ...this.fields[name], ...part } };
    this.changed();
  }

  private fieldsOf<Part extends Partial<Values>>(values: Part) {
    return fieldsOf<Values, Part>(values, (name, value) => this.enter(name, { value }));
  }
}

const isSame = (one: unknown, other: unknown) => one === other;

function fieldsOf<Values extends object, Part extends Partial<Values>>(
  values: Part,
  onChange: (name: keyof Values & string, value: Values[keyof Values]) => void,
): Fields<Part>;
function fieldsOf(values: object, onChange: (name: string, value: unknown) => void) {
  const fields = Object.entries(values).map(([name, value]) => {
    const field: Field<unknown> = {
      value,
      onChangeText: (next) => onChange(name, next),
      ref: createRef(),
    };
    return [name, field];
  });
  return Object.fromEntries(fields);
}

/** What stands in a form, but for passwords, by the names of its fields. */
export interface Note {
  /** what the form is about */
  subject: string;
  values: Record<string, unknown>;
  /** the field that waits for something from outside the app */
  awaited?: string;
}

function noteOf<Values extends object>(fields: Fields<Values>, initial: Values): Note;
function noteOf(fields: Record<string, Field<unknown>>, initial: object): Note {
  const open = Object.entries(fields).filter(([, { ref }]) => !isSecret(ref));
  return {
    subject: subjectOf(initial),
    values: Object.fromEntries(open.map(([name, { value }]) => [name, value])),
    awaited: open.find(([, { onChangeText }]) => isAwaited(onChangeText))?.[0],
  };
}

/**
 * A form is about what it began with: its fields, and the texts and numbers of the record that it changes. All else may
 * be another at the next start, such as the day.
 */
const subjectOf = (initial: object) =>
  JSON.stringify(
    Object.entries(initial).map(([name, value = null]) =>
      typeof value === 'object' ? [name] : [name, value],
    ),
  );

function fill<Values extends object>(fields: Fields<Values>, note: Note): void;
function fill(fields: Record<string, Field<unknown>>, { values }: Note) {
  for (const name in values) fields[name]?.onChangeText(values[name]);
}

export function valuesOf<Values extends object>(fields: Fields<Values>): Values;
export function valuesOf(fields: Record<string, Field<unknown>>) {
  return Object.fromEntries(Object.entries(fields).map(([name, { value }]) => [name, value]));
}
