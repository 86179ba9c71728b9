import { useState, type ReactElement, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Colors } from '../../../components/Colors';
import { InputDropdown } from '../../../components/inputs/InputDropdown';
import { PageHeading } from '../../../components/PageHeading';
import { SheetList } from '../../../components/SheetList';
import { SheetScreen } from '../../../components/SheetScreen';
import { useRefilledList } from '../../../components/useRefilledList';
import type { Question } from '../../../store/useRequest';

interface FilteredListProps<Row> {
  heading?: string;
  /** the question that brings the rows */
  request: Pick<Question<never, { data: readonly Row[] }>, 'reply' | 'error'>;
  /** what the rows can be narrowed down to, by name */
  filters?: Readonly<Record<string, (row: Row) => boolean>>;
  /** which rows are listed, where the member doesn't choose */
  passes?: (row: Row) => boolean;
  /** in place of rows; it is told the filter's name, but for "All" */
  emptyText?: (filter?: string) => string;
  foot?: ReactNode;
  /** draws a row */
  children: (row: Row) => ReactElement;
}

/** A step that lists lodgings. */
export function FilteredList<Row>({
  heading,
  request: { reply, error },
  filters,
  passes = () => true,
  emptyText = () => 'No record yet',
  foot,
  children,
}: FilteredListProps<Row>) {
  const [filter, setFilter] = useState('All');
  const isWanted = filters?.[filter];
  // Another filter makes another list, which fills as visibly as the first.
  const rows = useRefilledList(reply?.data, filter);
  return (
    <SheetScreen
      foot={foot}
      list={
        <SheetList
          key={filter}
          data={rows?.filter(isWanted ?? passes)}
          renderItem={({ item }) => children(item)}
          emptyText={error?.message ?? (reply && rows ? emptyText(isWanted && filter) : 'Refreshing')}
        />
      }
    >
      <PageHeading title={heading}>
        {filters && (
          <InputDropdown
            placeholder="Filter"
            value={filter}
            options={['All', ...Object.keys(filters)]}
            onChangeText={setFilter}
            style={styles.filter}
            borderStyle={styles.box}
            inputStyle={styles.value}
          />
        )}
      </PageHeading>
    </SheetScreen>
  );
}

const styles = StyleSheet.create({
  filter: { width: '40%', marginTop: 0 },
  box: { minHeight: 46, backgroundColor: Colors.white },
  value: { textAlign: 'right' },
});
