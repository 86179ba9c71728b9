import { StyleSheet, Text, View } from 'react-native';

import { Colors } from '../../components/Colors';
import { IconButton } from '../../components/IconButton';
import { AnimatedInputAccSetting } from '../../components/inputs/AnimatedInputAccSetting';
import type { TextFieldProps } from '../../components/inputs/FloatingInput';

interface SearchRowProps extends TextFieldProps {
  onSearch: () => void;
  isSearching?: boolean;
  /** what the server said of the search, in place of a result */
  answer?: string;
}

/** Looks up what was typed into its field when the button beside it is pressed. */
export function SearchRow({ onSearch, isSearching, answer, ...field }: SearchRowProps) {
  return (
    <View>
      <View style={styles.row}>
        <AnimatedInputAccSetting {...field} style={styles.field} />
        <IconButton
          logo="search"
          isLoad={isSearching}
          color={Colors.white}
          style={styles.button}
          onPress={onSearch}
        />
      </View>
      {answer && (
        <Text role="alert" style={styles.answer}>
          {answer}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  field: { flex: 1 },
  button: { width: 56, marginTop: 15, backgroundColor: Colors.colorPrimary },
  answer: {
    marginTop: 16,
    fontFamily: 'Poppins-Medium',
    fontSize: 14,
    lineHeight: 21,
    textAlign: 'center',
    color: Colors.error,
  },
});
