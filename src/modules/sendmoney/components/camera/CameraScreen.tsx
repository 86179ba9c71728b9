import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { CameraView } from 'expo-camera';
import { useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';

import { Colors } from '../../../../components/Colors';
import { ImgResource } from '../../../../components/ImgResource';
import { Loading } from '../../../../components/Loading';
import { useOnOpen } from '../../../../navigation/useOnOpen';
import { requestCamera, type CameraAccess } from '../../../../platform/camera';

/** Shows what the back camera sees, in a frame for a QR code. */
export default function CameraScreen() {
  const [access, setAccess] = useState<CameraAccess>();
  const [isReady, setIsReady] = useState(false);
  useOnOpen(() => {
    requestCamera().then(setAccess, () => setAccess('missing'));
  });

  if (access === 'missing') return <Notice lines={['No camera was found', 'on this device.']} />;
  if (access !== 'granted') return <Notice lines={['VELMORA', 'needs your', 'Camera permission']} />;
  return (
    <View style={styles.screen}>
      <CameraView
        style={styles.fill}
        onCameraReady={() => setIsReady(true)}
        onMountError={() => setAccess('missing')}
      />
      <Image source={ImgResource.get('camerabg')} resizeMode="stretch" style={styles.fill} />
      <Text style={styles.hint}>Place QR in the center</Text>
      <Loading isLoading={!isReady} />
    </View>
  );
}

function Notice({ lines }: { lines: string[] }) {
  return (
    <View style={[styles.screen, styles.notice]}>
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
  screen: { flex: 1, backgroundColor: Colors.black },
  fill: { position: 'absolute', width: '100%', height: '100%' },
  hint: {
    position: 'absolute',
    top: '20%',
    width: '100%',
    fontFamily: 'Poppins-Medium',
    fontSize: 16,
    textAlign: 'center',
    color: Colors.white,
  },
  notice: { alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.white },
  icon: { marginBottom: 16 },
  line: { fontFamily: 'Poppins-Medium', fontSize: 18, color: Colors.text12 },
});
