import { Platform, type LayoutRectangle, type ScaledSize } from 'react-native';

/** Whether the middle of a face lies where the drawn oval is. iPhones' own guidance makes do with any face. */
export function isInOval(face: LayoutRectangle | undefined, window: Pick<ScaledSize, 'width' | 'height'>) {
  if (!face || Platform.OS !== 'android') return Boolean(face);
  const x = face.x + face.width / 2;
  const y = face.y + face.height / 2;
  const { width, height } = window;
  return x >= 0.35 * width && x <= 0.71 * width && y >= 0.3 * height && y <= 0.45 * height;
}
