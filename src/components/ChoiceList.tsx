import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { ChoiceCard } from './ChoiceCard';
import { SheetList, type SheetListProps } from './SheetList';

interface ChoiceListProps<Row> extends Omit<SheetListProps<Row>, 'data' | 'renderItem' | 'children'> {
  /** names the choice to screen readers */
  label: string;
  rows: readonly Row[] | undefined;
  /** What tells rows apart: all that have the chosen row's are outlined. */
  idOf: (row: Row) => unknown;
  /** The screen keeps the choice, also while the row isn't listed. */
  chosen: Row | undefined;
  onChoose: (row: Row) => void;
  /** draws a row's content, in which a `CardLink` may lie */
  children: (row: Row) => ReactNode;
}

/** A `SheetList` of which one row is chosen, and outlined. */
export function ChoiceList<Row>({
  label,
  rows,
  idOf,
  chosen,
  onChoose,
  children,
  ...list
}: ChoiceListProps<Row>) {
  const chosenId = chosen && idOf(chosen);
  const hasColumns = Number(list.numColumns) > 1;
  return (
    <SheetList
      {...list}
      role="radiogroup"
      aria-label={label}
      data={rows}
      style={hasColumns ? styles.grid : undefined}
      renderItem={({ item }) => (
        <ChoiceCard
          isChosen={chosen !== undefined && idOf(item) === chosenId}
          onChoose={() => onChoose(item)}
          style={hasColumns && styles.column}
        >
          {children(item)}
        </ChoiceCard>
      )}
    />
  );
}

const styles = StyleSheet.create({
  column: { paddingHorizontal: 4 },
  grid: { marginHorizontal: -4 },
});
