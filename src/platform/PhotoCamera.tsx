import { CameraView, type CameraType } from 'expo-camera';
import { useImperativeHandle, useRef, type Ref } from 'react';
import { StyleSheet } from 'react-native';

import { patiently } from '../patiently';

/** What a screen has in its hand of the camera that it shows. */
export interface PhotoTaker {
  /** Gives the photo's address. */
  takePhoto: () => Promise<string>;
}

export interface CameraProps {
  ref?: Ref<PhotoTaker>;
  onReady: () => void;
  /** There is no such camera, or it can't be opened. */
  onMissing: () => void;
}

/** Shows what a camera sees, over the whole of its parent. */
export function PhotoCamera({
  ref,
  facing = 'back',
  onReady,
  onMissing,
}: CameraProps & { facing?: CameraType }) {
  const view = useRef<CameraView>(null);
  useImperativeHandle(ref, () => ({
    async takePhoto() {
      // Android has no room for a whole picture on some phones, but for one of half or a quarter of its width.
      const options = { quality: 0.5, maxDownsampling: 4 };
      // A browser calls a camera ready before it sees anything.
      const photo = await patiently(async () => view.current?.takePictureAsync(options), 200);
      if (!photo) throw new Error('The camera was closed');
      return photo.uri;
    },
  }));
  return (
    <CameraView
      ref={view}
      facing={facing}
      style={StyleSheet.absoluteFill}
      onCameraReady={onReady}
      onMountError={onMissing}
    />
  );
}
