import {
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  requestForegroundPermissionsAsync,
} from 'expo-location';
import { Platform } from 'react-native';

import { inTime } from '../inTime';
import { showAlert } from './alert';

/** A place on the map, in degrees. */
export interface Position {
  latitude: number;
  longitude: number;
}

/** Where the phone is, if its member wants to tell, be it roughly, and it finds out in time. */
export async function currentPosition(): Promise<Position | undefined> {
  const found = await inTime(find(), 30_000).catch(() => undefined);
  return found && { latitude: found.coords.latitude, longitude: found.coords.longitude };
}

async function find() {
  if (Platform.OS === 'android') await giveReason();
  const { granted } = await requestForegroundPermissionsAsync();
  return granted ? getCurrentPositionAsync() : undefined;
}

/** An iPhone's own question says why. Android leaves that to the app, for whoever has refused once. */
async function giveReason() {
  const { status, canAskAgain } = await getForegroundPermissionsAsync();
  if (status !== 'denied' || !canAskAgain) return;
  await new Promise<void>((resolve) =>
    showAlert(
      'Location Access Required',
      'This App needs to Access your location',
      [{ text: 'OK', onPress: resolve }],
      { cancelable: false },
    ),
  );
}
