import { Asset } from 'expo-asset';

import { once } from '../once';
import { fonts } from './fontFiles';

/** Names the fonts to the browser, which fetches each when a text asks for it and redraws that text then. */
export const loadFonts = once(async () => {
  const rules = Object.entries(fonts).map(
    ([family, file]) =>
      `@font-face { font-family: "${family}"; src: url("${Asset.fromModule(file).uri}"); font-display: swap }`,
  );
  const sheet = document.createElement('style');
  sheet.textContent = rules.join('\n');
  document.head.append(sheet);
});
