import { StyleSheet, useWindowDimensions, type StyleProp, type TextStyle } from 'react-native';

import { Colors } from '../../../../components/Colors';
import { Heading } from '../../../../components/Heading';

interface StepTitleProps {
  children: string;
  size?: number;
  style?: StyleProp<TextStyle>;
}

/** A title of two lines, which stay two on narrow phones. */
export function StepTitle({ children, size = 28, style }: StepTitleProps) {
  const { width } = useWindowDimensions();
  const fontSize = Math.min(size, (size * width) / 390);
  return (
    <Heading style={[styles.title, { fontSize, lineHeight: fontSize * 1.36 }, style]}>{children}</Heading>
  );
}

const styles = StyleSheet.create({ title: { fontFamily: 'Poppins-Bold', color: Colors.black } });
