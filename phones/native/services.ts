import { permission } from './pictures';

/** Expo's smaller modules. */
export const services = {
  ExpoLocation: {
    getForegroundPermissionsAsync: async () => permission('location'),
    requestForegroundPermissionsAsync: async () => permission('location'),
    getCurrentPositionAsync: async () => ({
      coords: { latitude: 14.5547, longitude: 121.0244, accuracy: 40 },
      timestamp: Date.now(),
    }),
  },
  ExpoNetwork: {
    getIpAddressAsync: async () => '0.0.0.0',
    getNetworkStateAsync: async () => ({ type: 'CELLULAR', isConnected: true, isInternetReachable: true }),
  },
  ExpoApplication: {
    androidId: 'a1b2c3d4e5f60718',
    getIosIdForVendorAsync: async () => '6F9619FF-8B86-D011-B42D-00C04FC964FF',
    nativeApplicationVersion: '19.41.0',
    nativeBuildVersion: '1',
  },
};
