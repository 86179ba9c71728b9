import { File, Paths } from 'expo-file-system';

import { compress } from './compress';
import type { PickedPicture } from './pickPicture';

/**
 * The picture that Android has brought to this start of the app, having closed the one that asked for it at the given
 * time. `ReturnedPicture.kt` has put it there.
 */
export async function returnedPicture(askedAt: number): Promise<PickedPicture | undefined> {
  const { exists, uri, modificationTime = 0 } = new File(Paths.cache, 'ImagePicker', 'returned').info();
  if (!exists || !uri || modificationTime < askedAt) return undefined;
  return compress(uri).then(
    (picture) => ({ uri: picture, name: 'Photo', type: 'image/jpeg' }),
    () => undefined,
  );
}
