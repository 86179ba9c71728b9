import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

import { AnimatedInputAccSetting } from '../../components/inputs/AnimatedInputAccSetting';
import type { TextFieldProps } from '../../components/inputs/FloatingInput';
import { SearchBar } from './SearchBar';

interface SearchRowProps extends TextFieldProps, Omit<ComponentProps<typeof SearchBar>, 'children'> {}

/** A search by one text. */
export function SearchRow({ onSearch, search, answer, ...field }: SearchRowProps) {
  return (
    <SearchBar onSearch={onSearch} search={search} answer={answer}>
      <AnimatedInputAccSetting {...field} style={styles.field} />
    </SearchBar>
  );
}

const styles = StyleSheet.create({ field: { flex: 1 } });
