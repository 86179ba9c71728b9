import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { StyleSheet, View } from 'react-native';

import { centred } from './boxes';
import { Colors } from './Colors';
import { Regular } from './letters';
import { LiveText } from './LiveText';

/** Stands in a list's place when there is nothing to show. */
export function EmptyList({ text = 'No record found' }: { text?: string }) {
  return (
    <View style={styles.box}>
      <View style={styles.badge}>
        <MaterialIcons name="manage-search" size={36} color={Colors.colorPrimary} />
      </View>
      <LiveText role="status" style={styles.text}>
        {text}
      </LiveText>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flexGrow: 1, ...centred, padding: 32, paddingBottom: '40%' },
  badge: { padding: 22, borderRadius: 40, backgroundColor: Colors.colorPrimary2 },
  text: { marginTop: 16, ...Regular.text, textAlign: 'center', color: Colors.text9 },
});
