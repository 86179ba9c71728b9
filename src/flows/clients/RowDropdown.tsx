import type { ComponentProps } from 'react';

import { shown, type Carried } from '../../api/answers';
import { FloatingDropdown } from '../../components/inputs/FloatingDropdown';
import type { NamedChoice } from '../../components/Options/choices';

interface Row {
  id: number | string;
  /** missing where a server has none */
  description?: Carried;
}

interface RowDropdownProps<T extends Row> extends Omit<
  ComponentProps<typeof FloatingDropdown<NamedChoice>>,
  'value' | 'options' | 'onChangeText'
> {
  options: readonly T[];
  value?: T;
  onChangeText: (row: T) => void;
}

/** Takes one of the rows that a server listed, by its description. */
export function RowDropdown<T extends Row>({ options, value, onChangeText, ...field }: RowDropdownProps<T>) {
  const choices = options.map((row) => ({ name: shown(row.description), row }));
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

/** A row that was chosen, as the newest list has it. One that is gone is no choice any more. */
export const listed = <T extends Row>(rows: readonly T[], chosen: T | undefined) =>
  rows.find(({ id }) => id === chosen?.id);
