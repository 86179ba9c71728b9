import { loadAsync } from 'expo-font';

import { fonts } from './fontFiles';

/** Text that is drawn before its font is there keeps the wrong one, so start-up waits for this. */
export const loadFonts = () => loadAsync(fonts);
