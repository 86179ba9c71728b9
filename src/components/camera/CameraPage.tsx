import { useEffect, useState, type ReactNode } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';

import { useNews } from '../../navigation/headings';
import { useIsInFront } from '../../navigation/useIsInFront';
import { useOnOpen } from '../../navigation/useOnOpen';
import { isCameraAllowed, requestCamera, type CameraAccess } from '../../platform/camera';
import { PhotoCamera, type CameraProps } from '../../platform/PhotoCamera';
import { useForeground } from '../../platform/useForeground';
import { Colors } from '../Colors';
import { ImgResource, type PictureKey } from '../ImgResource';
import { Medium } from '../letters';
import { Loading } from '../Loading';
import { PermissionPage } from './PermissionPage';

type CameraEvents = Omit<CameraProps, 'ref'>;

interface CameraPageProps {
  /** in place of the back camera that only shows what it sees */
  camera?: (events: CameraEvents) => ReactNode;
  /** a photo that was taken: it stands in the camera's place */
  photo?: string;
  /** the picture that frames what shall be seen */
  frame: PictureKey;
  /** lines above and below the frame's window */
  top?: string;
  bottom?: string;
  /** drawn over the view */
  children?: ReactNode;
  /** the `Footer`, where photos are taken; the page may be busy with the camera itself */
  foot?: (isBusy: boolean) => ReactNode;
  isBusy?: boolean;
}

/** The frames are drawn for phones: on a laptop, an ID's would be a strip. */
export const WIDEST_VIEW = 480;

/** A screen through which the member looks with a camera. It asks for the camera each time it opens. */
export function CameraPage({
  camera = photoCamera,
  photo,
  frame,
  top,
  bottom,
  children,
  foot,
  isBusy = false,
}: CameraPageProps) {
  const [access, setAccess] = useState<CameraAccess>();
  const [isReady, setIsReady] = useState(false);
  // Under another screen it would go on filming.
  const isFilming = useIsInFront() && !photo;
  useEffect(() => () => setIsReady(false), [isFilming]);
  // The button that took it makes way for others.
  useNews(photo ?? 'camera');
  useOnOpen(() => {
    requestCamera().then(setAccess, () => setAccess('missing'));
  });
  useForeground(async () => {
    if (access === 'refused' && (await isCameraAllowed())) setAccess('granted');
  });

  const isWaiting = isBusy || (isFilming && !isReady);
  if (access !== 'granted') return <PermissionPage access={access} />;
  return (
    <View style={styles.screen}>
      <View style={styles.view}>
        {photo && <Image source={{ uri: photo }} resizeMode="cover" style={styles.fill} />}
        {isFilming &&
          camera({
            onReady: () => setIsReady(true),
            // A camera that runs may still complain.
            onMissing: () => !isReady && setAccess('missing'),
          })}
        <Image
          source={ImgResource.get(frame)}
          // On a short phone, an oval must not become a wide one.
          resizeMode={frame === 'selfie' ? 'cover' : 'stretch'}
          style={styles.fill}
        />
        {top && <Text style={[styles.line, styles.top]}>{top}</Text>}
        {bottom && <Text style={[styles.line, styles.bottom]}>{bottom}</Text>}
        {children}
        <Loading isLoading={isWaiting} />
      </View>
      {foot?.(isWaiting)}
    </View>
  );
}

const photoCamera = (events: CameraEvents) => <PhotoCamera {...events} />;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.black },
  view: { flex: 1, width: '100%', maxWidth: WIDEST_VIEW, alignSelf: 'center', overflow: 'hidden' },
  fill: { position: 'absolute', width: '100%', height: '100%' },
  line: { position: 'absolute', width: '100%', ...Medium.title, textAlign: 'center', color: Colors.white },
  top: { top: '20%' },
  bottom: { top: '80%' },
});
