import { useState, type ReactElement, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Colors } from '../../../components/Colors';
import { InputDropdown } from '../../../components/inputs/InputDropdown';
import { PageHeading } from '../../../components/PageHeading';
import { SheetList } from '../../../components/SheetList';
import { SheetScreen } from '../../../components/SheetScreen';
import { useRefilledList } from '../../../components/useRefilledList';

interface FilteredListProps<Row> extends RowsProps<Row> {
  heading?: string;
  /** what the rows can be narrowed down to, by name */
  filters: Readonly<Record<string, (row: Row) => boolean>>;
  /** in place of rows; it is told the filter's name, but for "All" */
  emptyText?: (filter?: string) => string;
  foot?: ReactNode;
}

/** A step that lists lodgings. */
export function FilteredList<Row>({ heading, filters, emptyText, foot, ...list }: FilteredListProps<Row>) {
  const [filter, setFilter] = useState('All');
  const passes = filters[filter];
  return (
    <SheetScreen
      foot={foot}
      // Another filter makes another list, which fills as visibly as the first.
      list={<Rows {...list} key={filter} passes={passes} emptyText={emptyText?.(passes && filter)} />}
    >
      <PageHeading title={heading}>
        <InputDropdown
          placeholder="Filter"
          value={filter}
          options={['All', ...Object.keys(filters)]}
          onChangeText={setFilter}
          style={styles.filter}
          borderStyle={styles.box}
          inputStyle={styles.value}
        />
      </PageHeading>
    </SheetScreen>
  );
}

interface RowsProps<Row> {
  /** none while they are on their way */
  rows?: readonly Row[];
  /** why there are none */
  failure?: string;
  /** draws a row */
  children: (row: Row) => ReactElement;
}

function Rows<Row>({
  rows,
  passes = () => true,
  failure,
  emptyText = 'No record yet',
  children,
}: RowsProps<Row> & { passes?: (row: Row) => boolean; emptyText?: string }) {
  const shown = useRefilledList(rows);
  const isLoading = !failure && !(rows && shown);
  return (
    <SheetList
      data={shown?.filter(passes)}
      renderItem={({ item }) => children(item)}
      emptyText={failure ?? (isLoading ? 'Refreshing' : emptyText)}
    />
  );
}

const styles = StyleSheet.create({
  filter: { width: '40%', marginTop: 0 },
  box: { minHeight: 46, backgroundColor: Colors.white },
  value: { textAlign: 'right' },
});
