import * as Application from 'expo-application';
import { getIpAddressAsync } from 'expo-network';
import { Platform } from 'react-native';

import { AppConfig } from '../AppConfig';

let id = '';

/** Reads the device's identity once, before the first request needs it. */
export async function identifyDevice() {
  id =
    Platform.OS === 'android'
      ? Application.getAndroidId()
      : ((await Application.getIosIdForVendorAsync()) ?? '');
}

export const deviceId = () => id;

/** A phone knows its address on a Wi-Fi only. */
export async function ipAddress() {
  const own = await getIpAddressAsync().catch(() => unknown);
  return own === unknown ? AppConfig.browserIp : own;
}

const unknown = '0.0.0.0';

export const nativeVersion = Application.nativeApplicationVersion ?? '';
