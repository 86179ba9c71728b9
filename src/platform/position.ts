import { getCurrentPositionAsync, requestForegroundPermissionsAsync } from 'expo-location';

import { inTime } from '../inTime';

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
  const { granted } = await requestForegroundPermissionsAsync();
  return granted ? getCurrentPositionAsync() : undefined;
}
