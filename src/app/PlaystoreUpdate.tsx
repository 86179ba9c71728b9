import { useState } from 'react';
import { Image, StatusBar, StyleSheet, Text, View } from 'react-native';

import { centred } from '../components/boxes';
import { Button } from '../components/Button';
import { Colors } from '../components/Colors';
import { ImgResource } from '../components/ImgResource';
import { Bold, Medium, Regular } from '../components/letters';
import { Picture } from '../components/Picture';
import { inAppUpdates, type StoreUpdate, type StoreUpdateStatus } from '../platform/inAppUpdates';
import { Pressable } from '../platform/Pressable';
import { ProgressRing } from './ProgressRing';

interface PlaystoreUpdateProps {
  playstoreUpdate?: StoreUpdate;
  onLater: () => void;
}

const pending = 1;
const downloading = 2;
const failed = 5;
const cancelled = 6;
const downloaded = 11;

/** Offers the store's newer version, over the splash. */
export function PlaystoreUpdate({ playstoreUpdate, onLater }: PlaystoreUpdateProps) {
  const [percent, setPercent] = useState(0);
  const [isStarting, setIsStarting] = useState(false);
  const [isDownloading, setIsDownloading] = useState(false);
  if (!playstoreUpdate) return null;

  function onStatusUpdate({ status, bytesDownloaded, totalBytesToDownload }: StoreUpdateStatus) {
    setPercent(totalBytesToDownload ? Math.round((bytesDownloaded / totalBytesToDownload) * 100) : 0);
    if (status === pending || status === downloading) setIsDownloading(true);
    if (status === failed || status === cancelled) setIsDownloading(false);
    if (status === downloaded) {
      setPercent(100);
      // eslint-disable-next-line solvano/compiles -- it takes itself off, and little is drawn anew here
      inAppUpdates.complete(onStatusUpdate);
    }
  }

  function onStartUpdate() {
    setIsStarting(true);
    inAppUpdates
      .start(playstoreUpdate ?? {}, onStatusUpdate)
      .catch(() => setIsDownloading(false))
      .finally(() => setIsStarting(false));
  }

  return (
    <View style={styles.page}>
      <StatusBar backgroundColor={Colors.white} />
      <Image source={ImgResource.get('bgsuccess')} style={StyleSheet.absoluteFill} resizeMode="cover" />
      <View style={styles.body}>
        <Picture name="qrx" style={styles.logo} />
        <Text style={styles.headline}>Yoohoo! Velmora App</Text>
        <Text style={styles.headline}>
          is ready for <Text style={styles.accent}>updates.</Text>
        </Text>
        <Text style={[styles.line, styles.firstLine]}>We added lots of new features and fix</Text>
        <Text style={styles.line}>some bugs to make your experience as</Text>
        <Text style={styles.line}>smooth as possible.</Text>
        <Picture name="update" style={styles.picture} />
      </View>
      <View style={styles.footer}>
        {isDownloading ? (
          <>
            <ProgressRing percent={percent} />
            <Text style={styles.later}>Downloading...</Text>
          </>
        ) : (
          <>
            <Button label="Let's Go" style={styles.button} isLoad={isStarting} onPress={onStartUpdate} />
            <Pressable role="button" onPress={onLater}>
              <Text style={styles.later}>Remind me later</Text>
            </Pressable>
          </>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { ...StyleSheet.absoluteFill, backgroundColor: Colors.white },
  body: { flex: 3, alignItems: 'center', paddingTop: 64, paddingHorizontal: 16 },
  logo: { width: 60, height: 60, marginBottom: 20 },
  headline: { ...Bold.welcome, textAlign: 'center', color: Colors.text7 },
  accent: { color: Colors.yellow1 },
  line: { ...Regular.text, color: Colors.text9 },
  firstLine: { marginTop: 16 },
  picture: { flex: 1, width: '100%', marginTop: 16 },
  footer: { flex: 1, ...centred, paddingHorizontal: 24 },
  button: { alignSelf: 'stretch' },
  later: { paddingVertical: 14, ...Medium.text, color: Colors.text9 },
});
