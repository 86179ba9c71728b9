import { launchImageLibraryAsync } from 'expo-image-picker';

export interface PickedPicture {
  uri: string;
  name: string;
  /** such as image/png; empty where the system doesn't tell */
  type: string;
}

/** Lets the member choose a picture. The system's own picker shows them, so no permission is needed. */
export async function pickPicture(): Promise<PickedPicture | undefined> {
  const { assets } = await launchImageLibraryAsync({ mediaTypes: 'images', quality: 0.5 });
  const picture = assets?.[0];
  return picture && { uri: picture.uri, name: picture.fileName ?? '', type: picture.mimeType ?? '' };
}
