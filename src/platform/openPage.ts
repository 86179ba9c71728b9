import { Linking } from 'react-native';

/** Opens an address in the phone's browser, and tells whether that worked. */
export const openPage = (address: string): Promise<boolean> =>
  Linking.openURL(address).then(
    () => true,
    () => false,
  );
