import { StyleSheet, Text, type StyleProp, type TextStyle } from 'react-native';

import { Colors } from '../../components/Colors';
import { Medium } from '../../components/letters';

interface SubjectProps {
  /** A long one takes several lines. */
  children?: string;
  style?: StyleProp<TextStyle>;
}

/** What is paid, or to whom, where none of the rows around tells. */
export function Subject({ children, style }: SubjectProps) {
  if (!children) return null;
  return (
    <Text selectable style={[styles.text, style]}>
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({
  text: { ...Medium.text, lineHeight: 21, color: Colors.text7 },
});
