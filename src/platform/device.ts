import * as Application from 'expo-application';
import { getIpAddressAsync } from 'expo-network';
import { Platform } from 'react-native';

let id = '';

/** Reads the device's identity once, before the first request needs it. */
export async function identifyDevice() {
  id =
    Platform.OS === 'android'
      ? Application.getAndroidId()
      : ((await Application.getIosIdForVendorAsync()) ?? '');
}

export const deviceId = () => id;

export const ipAddress = () => getIpAddressAsync();

export const nativeVersion = Application.nativeApplicationVersion ?? '';
