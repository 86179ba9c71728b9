import type { ComponentProps } from 'react';

import { shown, type Carried } from '../../api/answers';
import { FloatingDropdown } from '../../components/inputs/FloatingDropdown';
import type { NamedChoice } from '../../components/Options/choices';

interface Row {
  id: number | string;
  /** missing where a server has none */
  description?: Carried;
  /** of a document */
  number?: Carried;
  expiry?: Carried;
}

interface RowDropdownProps<T extends Row> extends Omit<
  ComponentProps<typeof FloatingDropdown<NamedChoice>>,
  'value' | 'options' | 'onChangeText'
> {
  options: readonly T[];
  value?: T;
  onChangeText: (row: T) => void;
}

/** Takes one of the rows that a server listed, by its description. Documents that share one show what tells them apart. */
export function RowDropdown<T extends Row>({ options, value, onChangeText, ...field }: RowDropdownProps<T>) {
  const names = options.map(({ description }) => shown(description));
  const choices = options.map((row, place) => {
    const name = names[place] ?? '';
    const isAlone = names.indexOf(name) === names.lastIndexOf(name);
    return { name: isAlone ? name : [name, shown(row.number), lasts(row)].filter(Boolean).join(', '), row };
  });
  const chosen = choices.find(({ row }) => row.id === value?.id);
  return (
    <FloatingDropdown
      {...field}
      value={chosen}
      options={choices}
      onChangeText={({ row }) => onChangeText(row)}
    />
  );
}

const lasts = ({ expiry }: Row) => shown(expiry) && `until ${shown(expiry)}`;

/** A row that was chosen, as the newest list has it. One that is gone is no choice any more. */
export const listed = <T extends Row>(rows: readonly T[], chosen: T | undefined) =>
  rows.find(({ id }) => id === chosen?.id);
