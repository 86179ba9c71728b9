import { loadAsync } from 'expo-font';

import { fonts } from '../app/fonts';

/** A browser redraws text when its font arrives: nobody need wait. */
export async function loadFonts() {
  loadAsync(fonts).catch(() => {});
}
