import Constants from 'expo-constants';

import { AppConfig } from '../AppConfig';

const key = 'velmora-device';

// Browsers make no UUIDs for a page on plain http, such as a preview that a phone opens.
let id = crypto.getRandomValues(new Uint32Array(4)).join('-');

/** A browser has no identity of its own: it keeps the one it got at its first visit. */
export async function identifyDevice() {
  try {
    id = localStorage.getItem(key) ?? id;
    localStorage.setItem(key, id);
  } catch {
    // It forbids that, or has no room: the next visit is another device's.
  }
}

export const deviceId = () => id;

/** A browser does not know its address, and no third party shall be asked. */
export const ipAddress = async () => AppConfig.browserIp;

export const nativeVersion = Constants.expoConfig?.version ?? '';
