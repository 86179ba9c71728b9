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
      <View style={styles.tag}>
        <Text style={styles.label}>{label}</Text>
      </View>
      <Text style={[styles.value, valueStyle]}>{value}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    minHeight: 50,
    marginTop: 30 * textScale,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 12,
    borderRadius: 10,
    backgroundColor: Colors.bg9,
  },
  tag: {
    position: 'absolute',
    top: -17 * textScale,
    left: 10,
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 6,
    backgroundColor: Colors.colorPrimary,
  },
  label: { fontFamily: 'Poppins-Medium', fontSize: 13, color: Colors.white },
  value: {
    flex: 1,
    minWidth: 0,
    paddingTop: 14 * textScale,
    paddingBottom: 6,
    fontFamily: 'Poppins',
    fontSize: 14,
    color: Colors.text9,
  },
});
