import { InputDropdown, type InputDropdownProps } from '../../components/inputs/InputDropdown';

interface Row {
  id: number | string;
  /** missing where a server has none */
  description?: string;
}

interface RowDropdownProps<T extends Row> extends Omit<
  InputDropdownProps<string>,
  'value' | 'chosen' | 'options' | 'onChangeText'
> {
  rows: readonly T[];
  value?: T;
  onChangeText: (row: T) => void;
}

/** Takes one of the rows that a server listed, by its description. */
export function RowDropdown<T extends Row>({ rows, value, onChangeText, ...field }: RowDropdownProps<T>) {
  const options = rows.map((row) => ({ name: row.description ?? '', row }));
  const chosen = options.find(({ row }) => row.id === value?.id);
  return (
    <InputDropdown
      {...field}
      value={chosen?.name}
      chosen={chosen}
      options={options}
      onChangeText={({ row }) => onChangeText(row)}
    />
  );
}

/** A row that was chosen, as the newest list has it. One that is gone is no choice any more. */
export const listed = <T extends Row>(rows: readonly T[], chosen: T | undefined) =>
  rows.find(({ id }) => id === chosen?.id);
