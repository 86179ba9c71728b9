import {
  launchImageLibraryAsync,
  UIImagePickerPreferredAssetRepresentationMode,
  type ImagePickerAsset,
} from 'expo-image-picker';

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
  return picture && { uri: picture.uri, name: picture.fileName ?? '', type: typeOf(picture) };
}

/** Android tells the original's type, though its copy may be a JPEG by now: the copy's ending is true. */
function typeOf({ uri, mimeType = '' }: ImagePickerAsset) {
  const [, ending] = /^file:.*\.(\w+)$/.exec(uri) ?? [];
  return ending ? `image/${ending.toLowerCase()}` : mimeType;
}
