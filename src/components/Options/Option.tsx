import { useDeferredValue, useEffect, useEffectEvent, useRef, useState } from 'react';
import { ActivityIndicator, FlatList, StyleSheet } from 'react-native';

import { enterList } from '../../platform/enterKey';
import { BottomSheet, type OpenSheet } from '../bottomsheet/BottomSheet';
import { Colors } from '../Colors';
import { SearchField } from '../inputs/SearchField';
import { Regular } from '../letters';
import { LiveText } from '../LiveText';
import { placeOf, type Choice } from './choices';
import { isFound } from './isFound';
import { OptionRow, ROW_HEIGHT } from './OptionRow';

/** What a dropdown tells its sheet. */
export interface Options<T extends Choice> {
  options?: readonly T[];
  /** The options are still being fetched; those of last time are offered meanwhile. */
  isLoading?: boolean;
  /** Asks for the options again, when the sheet opens without any. */
  reload?: () => void;
  /** why there are none, where no answer has said so */
  failure?: string;
  /** Shows countries with their flags and dialling codes. */
  hasFlag?: boolean;
  /** Offers a search, for long lists. */
  hasSearch?: boolean;
  /** of the badge that marks the current choice */
  tickColor?: string;
}

interface OptionProps<T extends Choice> extends Options<T> {
  visible: boolean;
  /** what is chosen: the title reads "Select " and this */
  label?: string;
  /** the current choice, or its name */
  value?: T | string;
  /** what an empty list says */
  none?: string;
  onSelected: (option: T) => void;
  onClose: () => void;
}

/** A sheet from which one choice is picked. */
export function Option<T extends Choice>({
  visible,
  label = '',
  options = [],
  reload,
  ...rows
}: OptionProps<T>) {
  const onOpen = useEffectEvent(() => options.length === 0 && !rows.isLoading && reload?.());
  useEffect(() => {
    if (visible) onOpen();
  }, [visible]);
  return (
    <BottomSheet
      visible={visible}
      title={`Select ${label}`}
      contentHeight={rows.hasSearch ? Infinity : options.length * ROW_HEIGHT}
      onClose={rows.onClose}
    >
      {(sheet) => <Rows {...rows} options={options} sheet={sheet} />}
    </BottomSheet>
  );
}

interface RowsProps<T extends Choice> extends Omit<OptionProps<T>, 'visible' | 'label' | 'reload'> {
  options: readonly T[];
  sheet: OpenSheet;
}

function Rows<T extends Choice>({
  value,
  options,
  isLoading,
  none = 'No record found',
  failure = none,
  hasFlag,
  hasSearch,
  tickColor,
  onSelected,
  onClose,
  sheet,
}: RowsProps<T>) {
  const [search, setSearch] = useState('');
  // A long list takes a moment: the sheet shows before it.
  const isOpened = useDeferredValue(true, false);
  const isReady = isOpened && !(isLoading && options.length === 0);
  const list = useRef<FlatList>(null);
  const chosen = placeOf(value, options);
  useEffect(() => {
    if (isReady && chosen >= 0) list.current?.scrollToIndex({ index: chosen });
  }, [isReady, chosen]);
  const enter = useEffectEvent(() => enterList(chosen >= 0));
  useEffect(() => {
    if (isReady) enter();
  }, [isReady]);

  const rows = options.map((option, place) => ({ option, isChosen: place === chosen }));
  const found = rows.filter(({ option }) => isFound(option, search));
  return (
    <>
      {hasSearch && (
        <SearchField
          query={search}
          found={found.length}
          onChangeQuery={setSearch}
          onFocus={sheet.raise}
          style={styles.search}
        />
      )}
      {isReady ? (
        <FlatList
          {...sheet.scroll}
          ref={list}
          role="radiogroup"
          data={found}
          keyExtractor={(_, index) => String(index)}
          getItemLayout={(_, index) => ({ length: ROW_HEIGHT, offset: ROW_HEIGHT * index, index })}
          renderItem={({ item: { option, isChosen } }) => (
            <OptionRow
              option={option}
              isChosen={isChosen}
              hasFlag={hasFlag}
              tickColor={tickColor}
              onPress={() => {
                onSelected(option);
                onClose();
              }}
            />
          )}
          ListEmptyComponent={
            <LiveText role="status" style={styles.none}>
              {failure}
            </LiveText>
          }
        />
      ) : (
        <ActivityIndicator size="large" color={Colors.black} aria-label="Loading" />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  search: { marginHorizontal: 23, marginBottom: 8 },
  none: { marginTop: 24, marginHorizontal: 23, ...Regular.text, textAlign: 'center', color: Colors.text9 },
});
