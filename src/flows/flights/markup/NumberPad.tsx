import { StyleSheet, Text, View } from 'react-native';

import { centred } from '../../../components/boxes';
import { Colors } from '../../../components/Colors';
import { Medium } from '../../../components/letters';
import { Pressable } from '../../../platform/Pressable';

interface NumberPadProps {
  value: string;
  onChange: (value: string) => void;
}

/** Types an amount, digit by digit. */
export function NumberPad({ value, onChange }: NumberPadProps) {
  return (
    <View style={styles.pad}>
      {keys.map((key) => (
        <Pressable
          key={key}
          role="button"
          aria-label={key === erase ? 'Erase' : key}
          tint={Colors.colorPrimary2}
          style={styles.key}
          onPress={() => onChange(afterKey(value, key))}
        >
          <Text style={styles.digit}>{key}</Text>
        </Pressable>
      ))}
    </View>
  );
}

const erase = '<-';
const keys = ['1', '2', '3', '4', '5', '6', '7', '8', '9', '.', '0', erase];

function afterKey(value: string, key: string) {
  if (key === erase) return value.slice(0, -1);
  const isIdle = (key === '0' && value === '') || (key === '.' && value.includes('.'));
  return isIdle ? value : value + key;
}

const styles = StyleSheet.create({
  pad: { flexDirection: 'row', flexWrap: 'wrap', alignSelf: 'center', width: '100%', maxWidth: 300 },
  key: { width: `${100 / 3}%`, height: 64, ...centred, borderRadius: 16 },
  digit: { ...Medium.total, color: Colors.text12 },
});
