import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { dismissMode } from '../platform/keyboard';
import { ListRow } from '../platform/ListRow';
import { EmptyList } from './EmptyList';
import { Loading } from './Loading';

export interface SheetListProps<Row> extends Omit<FlashListProps<Row>, 'contentContainerStyle'> {
  ref?: Ref<FlashListRef<Row>>;
  /** Its rows are on their way. */
  isLoading?: boolean;
  /** said in place of rows; where they never came, why */
  emptyText?: string;
}

/** The `list` of a `SheetScreen`. Only the rows in sight are drawn, so that there may be thousands. */
export function SheetList<Row>({ isLoading, emptyText, ...list }: SheetListProps<Row>) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={styles.box}>
      <FlashList
        nestedScrollEnabled
        CellRendererComponent={ListRow}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode={dismissMode}
        ListEmptyComponent={isLoading ? null : <EmptyList text={emptyText} />}
        {...list}
        // A quarter of a second later it still asks which rows are in sight.
        data={list.data ?? []}
        contentContainerStyle={[styles.rows, { paddingBottom: bottom + 20 }]}
      />
      <Loading isLoading={isLoading} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flex: 1 },
  rows: { flexGrow: 1, paddingTop: 8, paddingHorizontal: 20 },
});
