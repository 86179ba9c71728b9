import type { FieldTable } from '../../../../components/inputs/FormFields';
import type { Choices } from '../../../../flows/useChoices';
import { required, type Rule } from '../../../../validators';

const labels = ['House Number', 'Street', 'Barangay', 'City', 'Province', 'Zip Code', 'Country'];

interface AddressOptions {
  countries: Choices<string>;
  disabled?: boolean;
}

/** The seven fields of an address, by the partner's names for them. */
export function addressFields<Name extends string>(
  names: readonly Name[],
  options: AddressOptions,
): FieldTable<Record<Name, string>>;
export function addressFields(names: readonly string[], { countries, disabled }: AddressOptions) {
  const fields = names.map((name, index) => {
    const label = labels[index] ?? '';
    const list = { kind: 'list', ...countries, hasSearch: true } as const;
    return [name, { label, icon: 'place', disabled, ...(label === 'Country' && list) }];
  });
  return Object.fromEntries(fields);
}

export function blankAddress<Name extends string>(names: readonly Name[]): Record<Name, string>;
export function blankAddress(names: readonly string[]) {
  return Object.fromEntries(names.map((name) => [name, '']));
}

/** Every field must hold something; for some, that there is nothing to tell. */
export function clientRules<Values extends object>(
  values: Values,
  mayNotApply: readonly (keyof Values & string)[],
): { [name in keyof Values & string]?: Rule };
export function clientRules(values: object, mayNotApply: readonly string[]) {
  const message = (name: string) =>
    mayNotApply.includes(name) ? 'If not applicable, please input N/A.' : undefined;
  return Object.fromEntries(
    Object.entries(values).map(([name, value]) => [name, required(value, message(name))]),
  );
}
