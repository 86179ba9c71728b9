import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Pressable } from '../platform/Pressable';
import { Colors } from './Colors';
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
  /** draws a row's content */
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
      renderItem={({ item }) => {
        const isChosen = chosen !== undefined && idOf(item) === chosenId;
        return (
          <View style={[styles.place, hasColumns && styles.column]}>
            <Pressable
              role="radio"
              aria-checked={isChosen}
              tint={Colors.colorPrimary2}
              style={[styles.row, isChosen && styles.chosen]}
              onPress={() => onChoose(item)}
            >
              {children(item)}
            </Pressable>
          </View>
        );
      }}
    />
  );
}

const styles = StyleSheet.create({
  place: { paddingBottom: 8 },
  column: { paddingHorizontal: 4 },
  grid: { marginHorizontal: -4 },
  row: {
    minHeight: 60,
    justifyContent: 'center',
    paddingVertical: 10,
    paddingHorizontal: 14,
    borderWidth: 2,
    borderColor: Colors.border2,
    borderRadius: 14,
    backgroundColor: Colors.white,
  },
  chosen: { borderColor: Colors.colorPrimary, backgroundColor: Colors.colorPrimary2 },
});
