import { StyleSheet, Text, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { textScale } from '../platform/textScale';
import { Colors } from './Colors';

interface ReadOnlyFieldProps {
  label: string;
  value?: string;
  style?: StyleProp<ViewStyle>;
  valueStyle?: StyleProp<TextStyle>;
}

/** Shows in a summary what was entered or answered. */
export function ReadOnlyField({ label, value, style, valueStyle }: ReadOnlyFieldProps) {
  return (
    <View style={[styles.box, style]}>
      <View style={[styles.tag, !value && styles.emptyTag]}>
        <Text style={[styles.label, !value && styles.emptyLabel]}>{label}</Text>
      </View>
      <Text style={[styles.value, valueStyle]}>{value}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    minHeight: 50,
    marginTop: 30 * textScale,
    paddingHorizontal: 12,
    borderRadius: 10,
    backgroundColor: Colors.bg9,
  },
  // Of a label in two lines, the second pushes the value down.
  tag: {
    alignSelf: 'flex-start',
    marginTop: -17 * textScale,
    marginLeft: -2,
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 6,
    backgroundColor: Colors.colorPrimary,
  },
  label: { fontFamily: 'Poppins-Medium', fontSize: 13, color: Colors.white },
  // Nobody need look for what isn't there.
  emptyTag: { backgroundColor: Colors.bg8 },
  emptyLabel: { color: Colors.text9 },
  value: {
    paddingTop: 12,
    paddingBottom: 10,
    fontFamily: 'Poppins-Medium',
    fontSize: 14,
    color: Colors.text7,
  },
});
