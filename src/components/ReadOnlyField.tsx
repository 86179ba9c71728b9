import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';

import { textScale } from '../platform/textScale';
import { Colors } from './Colors';
import { Medium } from './letters';

interface ReadOnlyFieldProps {
  label: string;
  value?: string;
  /** stands at the right, where sums do by themselves */
  isFigure?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Shows in a summary what was entered or answered. */
export function ReadOnlyField({ label, value = '', isFigure = isSum(value), style }: ReadOnlyFieldProps) {
  return (
    <View style={[styles.box, style]}>
      <View style={[styles.tag, !value && styles.emptyTag]}>
        <Text style={[styles.label, !value && styles.emptyLabel]}>{label}</Text>
      </View>
      <Text style={[styles.value, isFigure && styles.figure]}>{value}</Text>
    </View>
  );
}

/** "PHP 1,500.00", "1,500.00" */
const isSum = (text: string) => /^([a-z]+ )?-?[\d,]+\.\d\d$/i.test(text);

const styles = StyleSheet.create({
  box: {
    minHeight: 50,
    marginTop: 24 * textScale,
    marginBottom: 6,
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
  value: { paddingTop: 12, paddingBottom: 10, ...Medium.text, color: Colors.text7 },
  figure: { textAlign: 'right' },
});
