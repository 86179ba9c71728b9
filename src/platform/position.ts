import { getCurrentPositionAsync, requestForegroundPermissionsAsync } from 'expo-location';
import { PermissionsAndroid, Platform } from 'react-native';

/** A place on the map, in degrees. */
export interface Position {
  latitude: number;
  longitude: number;
}

const patience = 30_000;

/** Where the phone is, if its member wants to tell and it finds out in time. */
export async function currentPosition(): Promise<Position | undefined> {
  const asked = askPermission().then((isAllowed) => (isAllowed ? getCurrentPositionAsync() : undefined));
  const inTime = new Promise<undefined>((resolve) => setTimeout(resolve, patience));
  const found = await Promise.race([asked, inTime]).catch(() => undefined);
  return found && { latitude: found.coords.latitude, longitude: found.coords.longitude };
}

async function askPermission(): Promise<boolean> {
  if (Platform.OS !== 'android') return (await requestForegroundPermissionsAsync()).granted;
  const answer = await PermissionsAndroid.request('android.permission.ACCESS_FINE_LOCATION', {
    title: 'Location Access Required',
    message: 'This App needs to Access your location',
    buttonPositive: 'OK',
  });
  return answer === 'granted';
}
