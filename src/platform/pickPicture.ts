import { launchImageLibraryAsync, UIImagePickerPreferredAssetRepresentationMode } from 'expo-image-picker';

export interface PickedPicture {
  uri: string;
  name: string;
  /** such as image/png; empty where the system doesn't tell */
  type: string;
}

/**
 * Lets the member choose a picture; a gallery that fails is like one that was closed. The system's own picker
 * shows the pictures, so no permission is needed.
 */
export async function pickPicture(): Promise<PickedPicture | undefined> {
  const gallery = launchImageLibraryAsync({
    mediaTypes: 'images',
    quality: 0.5,
    // iPhones keep their photos in a format that the servers can't read.
    preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
  });
  const picture = (await gallery.catch(() => undefined))?.assets?.[0];
  return picture && { uri: picture.uri, name: picture.fileName ?? '', type: picture.mimeType ?? '' };
}
