import { Camera } from 'expo-camera';
import { Linking, PermissionsAndroid, Platform } from 'react-native';

/** From this version of Android on, the system grants no access to the shared storage, and refuses every question. */
const scopedStorage = 30;

/** Asks for what the app's services need, all at once; each service asks again for what was refused. */
export async function askForPermissions() {
  if (Platform.OS === 'android' && Platform.Version < scopedStorage) {
    await PermissionsAndroid.request('android.permission.WRITE_EXTERNAL_STORAGE');
  }
  await Camera.requestCameraPermissionsAsync();
}

/** Opens the app's own page in the system's settings: what was refused there for good, no question brings back. */
export const openSettings: (() => void) | undefined = Linking.openSettings;
