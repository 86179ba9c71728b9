import { StyleSheet, Text } from 'react-native';

import { Colors } from '../../../../components/Colors';
import { Regular } from '../../../../components/letters';

export function FeeNote() {
  return (
    <Text style={styles.note}>
      Additional of P25 for the charge.<Text style={styles.more}> More info</Text>
    </Text>
  );
}

const styles = StyleSheet.create({
  note: { marginTop: 20, ...Regular.note, textAlign: 'center', color: Colors.text13 },
  more: { color: Colors.colorPrimary },
});
