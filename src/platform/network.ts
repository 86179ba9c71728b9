import { getNetworkStateAsync } from 'expo-network';

/** Whether the device itself knows that nothing can leave it now. */
export const isOffline = () =>
  getNetworkStateAsync().then(
    (state) => state?.isConnected === false,
    () => false,
  );
