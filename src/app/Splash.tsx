import { StatusBar, StyleSheet, Text, View } from 'react-native';

import { centred } from '../components/boxes';
import { Colors } from '../components/Colors';
import { Regular } from '../components/letters';
import { Picture } from '../components/Picture';
import { ProgressRing } from './ProgressRing';
import { versionLine } from './versionLine';

interface SplashProps {
  /** An update is being downloaded or installed. */
  showProgress: boolean;
  /** from 0 to 1 */
  progress: number;
}

export function Splash({ showProgress, progress }: SplashProps) {
  return (
    <View style={styles.page}>
      <StatusBar backgroundColor={Colors.white} />
      <Picture name="slvno" style={styles.logo} />
      <View style={styles.footer}>
        <ProgressRing percent={showProgress ? Math.round(progress * 100) : 100} />
        <Text style={styles.text}>{showProgress ? 'Downloading resources...' : 'Loading Services...'}</Text>
      </View>
      <Text style={styles.version}>{versionLine}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, ...centred, backgroundColor: Colors.white },
  logo: { width: 200, height: 200, marginBottom: '20%' },
  footer: { position: 'absolute', bottom: '20%', alignItems: 'center' },
  text: { marginTop: 12, ...Regular.text, color: Colors.black },
  version: { position: 'absolute', bottom: 24, ...Regular.note, color: Colors.text9 },
});
