import { useDeferredValue, useState, type ReactNode } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BackButton } from '../../../components/BackButton';
import { inRow } from '../../../components/boxes';
import { Colors } from '../../../components/Colors';
import { EmptyList } from '../../../components/EmptyList';
import { FocusAwareStatusBar } from '../../../components/FocusAwareStatusBar';
import { SearchField } from '../../../components/inputs/SearchField';
import { Loading } from '../../../components/Loading';
import { SectionHeading } from '../../../components/SectionHeading';
import type { ServiceSection } from '../../../flows/services/catalogue';
import { NavigationService } from '../../../navigation/NavigationService';
import { dismissMode } from '../../../platform/keyboard';
import { sentenceCase } from '../../../sentenceCase';

interface SearchScreenProps<Row> {
  placeholder: string;
  /** What to show for a query; an empty one asks for the default sections. */
  search: (query: string) => ServiceSection<Row>[];
  /** More may be found in a moment. */
  isLoading?: boolean;
  /** said where nothing is found */
  emptyText?: string;
  /** stands above a section's heading */
  above?: (title: string) => ReactNode;
  /** draws the rows of a section */
  children: (rows: Row[]) => ReactNode;
}

/** A search field over the sections that it finds. */
export function SearchScreen<Row>({
  placeholder,
  search,
  isLoading,
  emptyText,
  above,
  children,
}: SearchScreenProps<Row>) {
  const [query, setQuery] = useState('');
  // The field takes the next letter before the last one's tiles are drawn.
  const sections = search(useDeferredValue(query));
  const { top, bottom } = useSafeAreaInsets();

  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <FocusAwareStatusBar barStyle="dark-content" backgroundColor={Colors.white} />
      <View style={styles.bar}>
        <BackButton onPress={NavigationService.goBack} />
        <SearchField
          placeholder={placeholder}
          query={query}
          found={sections.flatMap(({ data: [rows] }) => rows).length}
          onChangeQuery={setQuery}
          style={styles.field}
        />
      </View>
      <FlatList
        data={sections.flatMap(partsOf)}
        keyExtractor={({ title, part }) => `${title} ${part}`}
        initialNumToRender={4}
        maxToRenderPerBatch={2}
        windowSize={5}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode={dismissMode}
        contentContainerStyle={{ flexGrow: 1, paddingBottom: bottom + 24 }}
        ListEmptyComponent={isLoading ? <Loading isLoading /> : <EmptyList text={emptyText} />}
        renderItem={({ item: { title, part, rows } }) => (
          <>
            {part === 0 && above?.(title)}
            <View style={styles.section}>
              {part === 0 && <SectionHeading title={sentenceCase(title)} />}
              {children(rows)}
            </View>
          </>
        )}
      />
    </View>
  );
}

/** A long section is drawn part by part: 12 tiles fill whole lines. */
function partsOf<Row>({ title, data: [rows] }: ServiceSection<Row>) {
  const starts = rows.flatMap((_, index) => (index % 12 === 0 ? [index] : []));
  return starts.map((start) => ({ title, part: start, rows: rows.slice(start, start + 12) }));
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white },
  bar: { ...inRow, paddingVertical: 8, paddingRight: 20 },
  field: { flex: 1, marginLeft: 4 },
  section: { paddingHorizontal: 20 },
});
