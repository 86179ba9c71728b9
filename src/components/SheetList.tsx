import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { dismissMode } from '../platform/keyboard';
import { EmptyList } from './EmptyList';
import { Loading } from './Loading';

export interface SheetListProps<Row> extends Omit<FlashListProps<Row>, 'contentContainerStyle'> {
  ref?: Ref<FlashListRef<Row>>;
  /** Its rows are on their way. */
  isLoading?: boolean;
  /** said in place of rows */
  emptyText?: string;
  /** Nobody knows its rows: they were asked for, and never came. */
  hasFailed?: boolean;
}

/** The `list` of a `SheetScreen`. Only the rows in sight are drawn, so that there may be thousands. */
export function SheetList<Row>({ isLoading, emptyText, hasFailed, ...list }: SheetListProps<Row>) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={styles.box}>
      <FlashList
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode={dismissMode}
        ListEmptyComponent={isLoading ? null : <EmptyList text={hasFailed ? notLoaded : emptyText} />}
        {...list}
        contentContainerStyle={[styles.rows, { paddingBottom: bottom + 20 }]}
      />
      <Loading isLoading={isLoading} />
    </View>
  );
}

const notLoaded = 'This list could not be loaded. Please open it again.';

const styles = StyleSheet.create({
  box: { flex: 1 },
  rows: { flexGrow: 1, paddingTop: 12, paddingHorizontal: 20 },
});
