import { StyleSheet, Text } from 'react-native';

/** A word that stands out of its line. */
export function Strong({ children }: { children: string }) {
  return <Text style={styles.strong}>{children}</Text>;
}

const styles = StyleSheet.create({ strong: { fontFamily: 'Poppins-Bold' } });
