import { extractTextFromImage, isSupported } from 'expo-text-extractor';

import { compress } from './compress';

/** All that is written on a photo; nothing where it can't be read, as in browsers. */
export async function readText(photo: string): Promise<string> {
  if (!isSupported) return '';
  // An iPhone's photo lies on its side, with a note which way is up: only its copy can be read as it is.
  const upright = await compress(photo).catch(() => photo);
  const lines = await extractTextFromImage(upright).catch(() => []);
  return lines.join('\n');
}
