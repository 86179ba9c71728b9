import Constants from 'expo-constants';

import { AppConfig } from '../api/AppConfig';

const key = 'velmora-device';

export async function identifyDevice() {
  if (!localStorage.getItem(key)) localStorage.setItem(key, crypto.randomUUID());
}

/** A browser has no identity of its own: it keeps the one it got at its first visit. */
export const deviceId = () => localStorage.getItem(key) ?? '';

/** A browser does not know its address, and no third party shall be asked. */
export const ipAddress = async () => AppConfig.browserIp;

export const nativeVersion = Constants.expoConfig?.version ?? '';
