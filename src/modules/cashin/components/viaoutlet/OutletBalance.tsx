import { StyleSheet, Text } from 'react-native';

import { Colors } from '../../../../components/Colors';
import { Medium } from '../../../../components/letters';

/** A sample: outlets don't tell the member's balance yet. */
export function OutletBalance() {
  return <Text style={styles.balance}>Available Balance: PHP 1,526.74</Text>;
}

const styles = StyleSheet.create({
  balance: { marginTop: 12, ...Medium.text, color: Colors.text11 },
});
