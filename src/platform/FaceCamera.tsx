import { useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { usePhotoOutput } from 'react-native-vision-camera';
import { Camera, type Bounds } from 'react-native-vision-camera-face-detector';

import { keepForNow } from './cache';
import type { CameraProps } from './PhotoCamera';

export const findsFaces = true;

export interface FaceCameraProps extends CameraProps {
  /** Tells where in the view the first face is, a few times a second, or that there is none. */
  onFace: (face?: Bounds) => void;
}

/** More tell nothing new, and a face that is lost for the blink of an eye would count as gone. */
const pause = 200;

/** Shows what the front camera sees, and finds the faces in it. */
export function FaceCamera({ ref, onReady, onMissing, onFace }: FaceCameraProps) {
  const photos = usePhotoOutput({ quality: 0.5, containerFormat: 'jpeg' });
  const toldAt = useRef(0);
  // The detector's camera begins anew with each of its renders: its properties must never change.
  const events = useRef({ onReady, onMissing, onFace });
  useLayoutEffect(() => {
    events.current = { onReady, onMissing, onFace };
  });
  useImperativeHandle(ref, () => ({
    async takePhoto() {
      const { filePath } = await photos.capturePhotoToFile({}, {});
      return keepForNow(`file://${filePath}`, 'Camera');
    },
  }));
  return (
    <Camera
      isActive
      device="front"
      autoMode
      outputs={[photos]}
      style={StyleSheet.absoluteFill}
      onStarted={() => events.current.onReady()}
      onError={() => events.current.onMissing()}
      onFacesDetected={([face]) => {
        if (performance.now() - toldAt.current < pause) return;
        toldAt.current = performance.now();
        events.current.onFace(face?.bounds);
      }}
    />
  );
}
