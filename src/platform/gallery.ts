import { Asset, requestPermissionsAsync } from 'expo-media-library';
import { Platform } from 'react-native';

/** Since Android 11 any app may add pictures; before, and on iPhones, the member is asked. */
const isFree = Platform.OS === 'android' && Platform.Version >= 30;

/** Adds a picture to the phone's gallery, under the name of its file. */
export async function saveToGallery(picture: string, _name: string) {
  if (!isFree && !(await requestPermissionsAsync(true)).granted) {
    throw new Error('Please allow app permission to add photos in the phone settings');
  }
  await Asset.create(picture);
}
