import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { FloatingInput, type TextFieldProps } from './FloatingInput';

interface AnimatedTwoInputsProps extends Omit<TextFieldProps, 'icon'> {
  borderStyle?: StyleProp<ViewStyle>;
}

/** A field for search rows: two of them, each rounded on its outer side, look like one box. */
export function AnimatedTwoInputs({ borderStyle, ...props }: AnimatedTwoInputsProps) {
  return <FloatingInput {...props} isGrey borderStyle={[styles.square, borderStyle]} />;
}

const styles = StyleSheet.create({
  square: { borderRadius: 0 },
});
