import type { ReactNode } from 'react';

import type { Field } from '../../forms/Form';
import type { Moment } from '../../manila';
import { validators } from '../../validators';
import type { PickerProps } from '../datepicker/dates';
import type { PictureKey } from '../ImgResource';
import type { Choice } from '../Options/choices';
import type { Options } from '../Options/Option';
import { AnimatedInput } from './AnimatedInput';
import { AnimatedInputAccSetting } from './AnimatedInputAccSetting';
import { FloatingDate } from './FloatingDate';
import { FloatingDropdown } from './FloatingDropdown';
import type { TextFieldProps } from './FloatingInput';
import { InputDate } from './InputDate';
import { InputDropdown } from './InputDropdown';
import { InputField } from './InputField';

interface Look {
  label: string;
  icon?: PictureKey;
  disabled?: boolean;
}

export interface TextLook
  extends Look, Pick<TextFieldProps, 'keyboardType' | 'maxLength' | 'filter' | 'autoCapitalize' | 'style'> {
  /** "mobile": the ten digits of a Philippine number, behind its "+63" */
  kind?: 'mobile' | 'password';
}

interface ListLook<Option> extends Look, Omit<Options<Choice>, 'options' | 'hasFlag'> {
  kind: 'list';
  options?: readonly Option[];
  placeholder?: string;
}

interface DateLook extends Omit<Look, 'disabled'>, Omit<PickerProps, 'value'> {
  kind: 'date';
}

type LookFor<Value> = [Value] extends [string]
  ? TextLook | ListLook<Value>
  : [Value] extends [Moment | undefined]
    ? DateLook
    : ListLook<NonNullable<Value>>;

/**
 * What a form tells of its fields, by which they are drawn, in this order. One that is false isn't asked: so nobody
 * forgets one that is sent.
 */
export type FieldTable<Values> = { [Name in keyof Values]: LookFor<Values[Name]> | false };

interface FormFieldsProps<Values extends object> {
  /** of the whole form, or of a part */
  fields: Partial<FieldTable<NoInfer<Values>>>;
  /** from the form's `useForm` */
  field: <Name extends keyof Values & string>(name: Name) => Field<Values[Name]>;
  /** Labels stand above grey boxes. */
  isBoxed?: boolean;
  /** Texts are an `AnimatedInput`. */
  isPlain?: boolean;
}

type AnyLook = TextLook | ListLook<Choice> | DateLook;
/** Fits every look: which values a look goes with is settled where a form tells of its fields. */
type AnyField = Field<string> & Field<Choice | undefined> & Field<Date | undefined>;

/**
 * Draws a form from a table of its fields:
 *
 *     const fields: FieldTable<Client> = {
 *       firstName: { label: 'First Name' },
 *       birthday: { label: 'Birth Date', kind: 'date' },
 *     };
 *     <FormFields fields={fields} field={field} />
 */
export function FormFields<Values extends object>(props: FormFieldsProps<Values>): ReactNode;
export function FormFields({
  fields,
  field,
  isBoxed,
  isPlain,
}: {
  fields: Record<string, AnyLook | false | undefined>;
  field: (name: string) => AnyField;
  isBoxed?: boolean;
  isPlain?: boolean;
}) {
  const Entry = isBoxed ? BoxedEntry : isPlain ? PlainEntry : FloatingEntry;
  return Object.entries(fields).map(
    ([name, look]) => look && <Entry key={name} look={look} field={field(name)} />,
  );
}

/** Takes its two records whole, so that it is drawn again only when one of them is another. */
function FloatingEntry({ look, field }: { look: AnyLook; field: AnyField }) {
  switch (look.kind) {
    case 'list':
      return <FloatingDropdown {...look} {...field} />;
    case 'date':
      return <FloatingDate {...look} {...field} />;
    case 'mobile':
      return (
        <AnimatedInputAccSetting
          keyboardType="numeric"
          maxLength={10}
          filter={validators.mobileDigits}
          {...look}
          {...field}
          hasLogo="mobile"
        />
      );
    default:
      return <AnimatedInputAccSetting {...look} {...field} hasPassword={look.kind === 'password'} />;
  }
}

function PlainEntry({ look, field }: { look: AnyLook; field: AnyField }) {
  return look.kind ? <FloatingEntry look={look} field={field} /> : <AnimatedInput {...look} {...field} />;
}

function BoxedEntry({ look, field }: { look: AnyLook; field: AnyField }) {
  switch (look.kind) {
    case 'list':
      return <InputDropdown {...look} {...field} />;
    case 'date':
      return <InputDate {...look} {...field} />;
    default:
      return <InputField {...look} {...field} hasPassword={look.kind === 'password'} />;
  }
}
