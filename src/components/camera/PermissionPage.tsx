import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { StyleSheet, Text, View } from 'react-native';

import type { CameraAccess } from '../../platform/camera';
import { openSettings } from '../../platform/permissions';
import { centred } from '../boxes';
import { Button } from '../Button';
import { Colors } from '../Colors';

/** Stands in the camera's place where there is none, or as long as the member hasn't allowed it. */
export function PermissionPage({ access }: { access?: CameraAccess }) {
  const lines =
    access === 'missing'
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
      {access === 'refused' && openSettings && (
        <Button label="Open Settings" style={styles.button} onPress={openSettings} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, ...centred, backgroundColor: Colors.white },
  icon: { marginBottom: 16 },
  button: { minWidth: 200, marginTop: 24 },
  line: { fontFamily: 'Poppins-Medium', fontSize: 18, color: Colors.text12 },
});
