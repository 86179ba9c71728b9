import type { ReactNode } from 'react';
import { Image, StyleSheet } from 'react-native';

import { ImgResource, type PictureKey } from '../../../components/ImgResource';
import { SheetScreen } from '../../../components/SheetScreen';

/** The frame of every change: a picture, and a panel that rises under it. */
export function ChangeSheet({ picture, children }: { picture: PictureKey; children: ReactNode }) {
  return (
    <SheetScreen
      top={<Image source={ImgResource.get(picture)} style={styles.picture} resizeMode="contain" />}
    >
      {children}
    </SheetScreen>
  );
}

const styles = StyleSheet.create({
  picture: { width: 220, height: 130, marginBottom: 12, alignSelf: 'center' },
});
