import { StyleSheet, View } from 'react-native';

/** The shade of a foot under which more follows: it shows on white ground, too. */
export const Shade = () => <View style={styles.shade} />;

const styles = StyleSheet.create({
  shade: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: '100%',
    height: 32,
    pointerEvents: 'none',
    experimental_backgroundImage: 'linear-gradient(rgba(0, 50, 110, 0), rgba(0, 50, 110, 0.16))',
  },
});
