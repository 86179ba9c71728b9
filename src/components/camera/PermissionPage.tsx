import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { StyleSheet, Text, View } from 'react-native';

import { Colors } from '../Colors';

/** Stands in the camera's place where there is none, or as long as the member hasn't allowed it. */
export function PermissionPage({ isMissing }: { isMissing: boolean }) {
  const lines = isMissing
    ? ['No camera was found', 'on this device.']
    : ['VELMORA', 'needs your', 'Camera permission'];
  return (
    <View style={styles.page}>
      <MaterialIcons name="photo-camera" size={56} color={Colors.colorPrimary} style={styles.icon} />
      {lines.map((line) => (
        <Text key={line} style={styles.line}>
          {line}
        </Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.white },
  icon: { marginBottom: 16 },
  line: { fontFamily: 'Poppins-Medium', fontSize: 18, color: Colors.text12 },
});
