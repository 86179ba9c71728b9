import type { FaceCameraProps } from './FaceCamera';
import { PhotoCamera } from './PhotoCamera';

/** Browsers find none: the member presses the shutter. */
export const findsFaces = false;

export function FaceCamera({ onFace: _, ...camera }: FaceCameraProps) {
  return <PhotoCamera {...camera} facing="front" />;
}
