import { StyleSheet, View, type ViewProps } from 'react-native';

/** In a browser every element feels them by itself. */
export const GestureRoot = ({ style, ...props }: ViewProps) => (
  <View style={[styles.fill, style]} {...props} />
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
