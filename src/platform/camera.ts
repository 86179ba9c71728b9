import { Camera, CameraView } from 'expo-camera';
import { Platform } from 'react-native';

export type CameraAccess = 'granted' | 'refused' | 'missing';

/** Asks the member for the camera. Every phone has one; a computer may not. */
export async function requestCamera(): Promise<CameraAccess> {
  if (Platform.OS === 'web' && !(await CameraView.isAvailableAsync())) return 'missing';
  const { granted } = await Camera.requestCameraPermissionsAsync();
  return granted ? 'granted' : 'refused';
}

/** Whether the member has allowed it meanwhile, in the system's settings. */
export const isCameraAllowed = () =>
  Camera.getCameraPermissionsAsync().then(
    ({ granted }) => granted,
    () => false,
  );
