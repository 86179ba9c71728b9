import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Pressable } from '../../platform/Pressable';
import { centred, inRow } from '../boxes';
import { Colors } from '../Colors';
import { FoundCount } from '../FoundCount';
import { Regular } from '../letters';
import { Picture } from '../Picture';
import { TextEntry } from './TextEntry';

interface SearchFieldProps {
  placeholder?: string;
  query: string;
  /** how many it leaves of the list */
  found?: number;
  onChangeQuery: (query: string) => void;
  onFocus?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Narrows a list down while the member types. */
export function SearchField({
  placeholder = 'Search',
  query,
  found,
  onChangeQuery,
  onFocus,
  style,
}: SearchFieldProps) {
  const [isFocused, setIsFocused] = useState(false);
  return (
    <View style={[styles.field, isFocused && styles.focused, style]}>
      <TextEntry
        role="searchbox"
        aria-label={placeholder}
        placeholder={placeholder}
        placeholderTextColor={Colors.text9}
        style={styles.text}
        value={query}
        onChangeText={onChangeQuery}
        onFocusChange={(hasFocus) => {
          setIsFocused(hasFocus);
          if (hasFocus) onFocus?.();
        }}
      />
      {query === '' ? (
        <Picture name="search" style={styles.icon} />
      ) : (
        <Pressable role="button" aria-label="Clear" style={styles.button} onPress={() => onChangeQuery('')}>
          <MaterialIcons name="cancel" size={22} color={Colors.text13} />
        </Pressable>
      )}
      <FoundCount count={query === '' ? 0 : found} />
    </View>
  );
}

const styles = StyleSheet.create({
  field: {
    minHeight: 46,
    ...inRow,
    borderWidth: 1,
    borderColor: Colors.bg6,
    borderRadius: 14,
    backgroundColor: Colors.bg6,
  },
  focused: { borderColor: Colors.colorPrimary, backgroundColor: Colors.white },
  text: { flex: 1, minWidth: 0, height: 44, paddingVertical: 0, paddingLeft: 16, ...Regular.text },
  icon: { width: 22, height: 22, marginHorizontal: 11 },
  button: { width: 44, height: 44, ...centred },
});
