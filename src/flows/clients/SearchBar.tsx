import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Colors } from '../../components/Colors';
import { IconButton } from '../../components/IconButton';
import { FIELD_HEIGHT } from '../../components/inputs/FloatingField';
import { EditContext, EnterContext } from '../../components/inputs/TextEntry';
import { Medium } from '../../components/letters';
import { LiveText } from '../../components/LiveText';
import type { Question } from '../../store/useRequest';

interface SearchBarProps {
  onSearch: () => void;
  /** What was asked for what stands in the fields. As soon as that changes, it is called off, and what was found goes. */
  search?: Pick<Question, 'isBusy' | 'cancel'>;
  /** what the server said of the search, in place of a result */
  answer?: string;
  /** the fields, which share the width */
  children: ReactNode;
}

/** Looks up what was typed into its fields when the button beside them is pressed, or Enter. */
export function SearchBar({ onSearch, search, answer, children }: SearchBarProps) {
  return (
    <View>
      <View style={styles.row}>
        <View style={styles.fields}>
          <EnterContext value={search?.isBusy ? undefined : onSearch}>
            <EditContext value={search?.cancel}>{children}</EditContext>
          </EnterContext>
        </View>
        <IconButton logo="search" isPale isLoad={search?.isBusy} style={styles.button} onPress={onSearch} />
      </View>
      {answer && (
        <LiveText role="alert" style={styles.answer}>
          {answer}
        </LiveText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 10 },
  fields: { flex: 1, flexDirection: 'row', gap: 10 },
  button: { width: 56, height: FIELD_HEIGHT, marginTop: 8 },
  answer: { marginTop: 8, ...Medium.text, lineHeight: 21, textAlign: 'center', color: Colors.error },
});
