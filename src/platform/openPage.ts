import { AppState, Linking } from 'react-native';

import { errand } from './errand';

/** Opens an address in the phone's browser, and tells whether that worked. */
export async function openPage(address: string): Promise<boolean> {
  const end = errand();
  const leaving = AppState.addEventListener('change', (state) => {
    if (state !== 'active') return;
    leaving.remove();
    end();
  });
  try {
    await Linking.openURL(address);
    return true;
  } catch {
    leaving.remove();
    end();
    return false;
  }
}
