import { StyleSheet, Text, View } from 'react-native';

import { centred } from '../../../components/boxes';
import { Colors } from '../../../components/Colors';
import { codeField } from '../../../components/inputs/codeField';
import { TextEntry } from '../../../components/inputs/TextEntry';

interface CodeCellsProps {
  code: string;
  length: number;
  onChangeText: (code: string) => void;
}

/** Takes a code of a fixed length, a cell for each character. */
export function CodeCells({ code, length, onChangeText }: CodeCellsProps) {
  return (
    <View style={styles.row}>
      {Array.from({ length }, (_, index) => (
        <View key={index} style={[styles.cell, index === code.length && styles.next]}>
          <Text style={styles.character}>{code[index]}</Text>
        </View>
      ))}
      {/* It lies over the cells, unseen, and takes their touches. */}
      <TextEntry
        autoFocus
        caretHidden
        aria-label="Code"
        autoCapitalize="none"
        {...codeField}
        // What has no cell would be typed unseen.
        filter={(text) => codeField.filter(text).slice(0, length)}
        value={code}
        onChangeText={onChangeText}
        onFocusChange={() => {}}
        style={styles.input}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  cell: { flex: 1, height: 70, ...centred, borderWidth: 1, borderColor: Colors.border2, borderRadius: 10 },
  next: { borderWidth: 2, borderColor: Colors.white },
  character: { fontFamily: 'Poppins-Medium', fontSize: 20, color: Colors.white },
  input: { ...StyleSheet.absoluteFill, opacity: 0 },
});
