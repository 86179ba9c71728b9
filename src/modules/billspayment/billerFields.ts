import { number, pipe, record as recordOf, string, transform, union, type InferOutput } from 'valibot';

import { carried, count, id, maybe, text, type Answered } from '../../api/answers';
import type { PictureKey } from '../../components/ImgResource';
import { notPast } from '../../manila';
import { required, validators, type Rule } from '../../validators';

/** One input that a biller's form has, as the server defines it. */
export type BillerField = Answered<typeof billerField>;
export const billerField = {
  /** under which its entry travels */
  fieldName: pipe(id, transform(String)),
  /** "Numeric" or one of the `kinds`; anything else is a text */
  fieldType: maybe(text),
  /** the options of a "DropDown", or the JSON text of them */
  fieldList: carried,
  /** the label */
  fieldFormat: maybe(text),
  /** an example of what `regex` asks for */
  fieldPlaceholder: maybe(text),
  /** the most characters that it takes */
  fieldWidth: count,
  regex: maybe(text),
  /** how a date is written */
  format: maybe(text),
};

/** What was entered, by `fieldName`. A choice is its option's id, with the name beside it. */
export type Entries = InferOutput<typeof entries>;
export const entries = recordOf(string(), union([string(), number()]));

export interface BillerOption {
  id: string | number;
  name: string;
}

interface Kind<Name = string> {
  /** how `BillerFieldInput` draws it */
  input: 'choice' | 'date' | 'text';
  /** what an entry must be, whatever its biller's pattern says */
  rule: (field: BillerField, entry: Entry, shown: Entry) => Rule;
  /**
   * The kind's own name, if a saved biller opens with what was entered last. So no copy says it for another kind: a month
   * would be that of the bill which is paid already.
   */
  saved: Name | false;
}

const missing = 'This field is required';

/** Fields that are no mere text, by the server's names for them. */
export const kinds = table({
  DropDown: {
    input: 'choice',
    rule: (field, ...chosen) => required(chosenOption(field, ...chosen), missing),
    saved: 'DropDown',
  },
  date: { input: 'date', rule: ({ format }, entry) => notPast(entry, format), saved: 'date' },
});

function table<Name extends string>(rows: { [Each in Name]: Kind<Each> }) {
  return new Map<string | undefined, Kind>(Object.entries<Kind>(rows));
}

const typed: Kind = { input: 'text', rule: () => undefined, saved: 'text' };

export const kindOf = ({ fieldType }: BillerField) => kinds.get(fieldType) ?? typed;

/** Where stands what members read: a choice has its option's name beside the id, which the server wants too. */
export const shownKey = (field: BillerField) =>
  kindOf(field).input === 'choice' ? `${field.fieldName}_ddname` : field.fieldName;

/** What a form has before anything is entered. */
export const blankEntries = (fields: readonly BillerField[]): Entries =>
  Object.fromEntries(fields.flatMap((field) => [field.fieldName, shownKey(field)].map((key) => [key, ''])));

/** What a summary shows of a field. */
export const shownEntry = (field: BillerField, entries: Entries) => String(entries[shownKey(field)] ?? '');

/** Leaves out what would take the place of the member's own code or password in the payment. */
export const formFields = (fields: readonly BillerField[]) =>
  fields.filter(({ fieldName }) => fieldName !== 'regcode' && fieldName !== 'transpass');

/** The options that a member can read and choose; a list may also come damaged. */
export function optionsOf({ fieldList }: BillerField): BillerOption[] {
  const list = typeof fieldList === 'string' ? parse(fieldList) : fieldList;
  if (!Array.isArray(list)) return [];
  return list.flatMap((option) => {
    const { id, name } = option ?? {};
    return id === undefined || !name ? [] : [{ id, name: String(name) }];
  });
}

/** What is entered for a chosen option. */
export const optionEntry = ({ fieldName }: BillerField, { id }: BillerOption) =>
  fieldName === 'amount' ? validators.amount(String(id)) : id;

/** A choice counts only while its number still has that name: a biller may have numbered its options anew. */
export const chosenOption = (field: BillerField, entry: Entry, name: Entry) =>
  optionsOf(field).find(
    (option) => option.name === name && String(optionEntry(field, option)) === String(entry),
  );

type Entry = Entries[string] | undefined;

export function fieldIcon({ fieldName, format }: BillerField): PictureKey {
  return format ? 'calendar' : (icons.get(fieldName) ?? 'user');
}

const icons = new Map<string, PictureKey>([
  ['accountno', 'code'],
  ['bookid', 'code'],
  ['accountNumber', 'code'],
  ['mobileno', 'mobile1'],
  ['amount', 'amount'],
]);

/** What a field takes of a typed text. */
export function fieldFilter({ fieldName, fieldType, regex = '' }: BillerField): (text: string) => string {
  if (fieldName === 'amount') return validators.amount;
  const holdsNumber = fieldType === 'Numeric' || icons.has(fieldName);
  // Outside of its brackets, a biller's pattern names only signs that must be there.
  const wantsSigns = /[ -]|\\[s.+-]/.test(regex.replace(/\[.*?\]/g, ''));
  return holdsNumber && !wantsSigns ? ungrouped : (text) => text;
}

/**
 * A number without the signs between its groups, and a phone's as it is dialled at home. A point with less than three
 * digits behind it is a decimal one.
 */
const ungrouped = (text: string) =>
  text.replace(/[\s()\p{Pd}]|\.(?=\d{3})/gu, '').replace(/^\+63(?=\d{9,10}$)/, '0');

/** What the form checks before the server does. */
export function fieldRules(fields: readonly BillerField[], entries: Entries): Record<string, Rule[]> {
  return Object.fromEntries(
    fields.map((field) => {
      const entry = entries[field.fieldName];
      const rule = kindOf(field).rule(field, entry, entries[shownKey(field)]);
      return [field.fieldName, [required(entry, missing), rule, invalid(field, String(entry))]];
    }),
  );
}

function invalid(field: BillerField, entry: string): Rule {
  const { fieldName, fieldType, fieldFormat, fieldPlaceholder, regex } = field;
  // A keypad for numbers has no letters: they come from a copied label, and would be paid as a part of the number.
  const isNumber = fieldType !== 'Numeric' || regex || /^[\d.,+*-]+$/.test(entry);
  // A point in front of an amount may be that of "Php.", typed before it.
  const isRead = isNumber && (fieldName !== 'amount' || /^\d/.test(entry));
  const example = fieldPlaceholder ? `(Ex. ${fieldPlaceholder})` : '';
  return !(isRead && matches(entry, regex)) && `Invalid ${(fieldFormat ?? '').toLowerCase()} ${example}`;
}

/** A pattern that can't be read rules nothing out: the server checks again. */
function matches(entry: string, regex?: string) {
  try {
    return new RegExp(regex ?? '').test(entry);
  } catch {
    return true;
  }
}

function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}
