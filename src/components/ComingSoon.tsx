import { StyleSheet, Text, View } from 'react-native';

import { Colors } from './Colors';

/** Stands in for the screens of a service that is not offered yet. */
export default function ComingSoon() {
  return (
    <View style={styles.page}>
      <Text style={styles.text}>This service will be available soon.</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 24,
    backgroundColor: Colors.white,
  },
  text: { fontFamily: 'Poppins', fontSize: 15, textAlign: 'center', color: Colors.text11 },
});
