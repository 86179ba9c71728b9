import { extractTextFromImage } from 'expo-text-extractor';

/** All that is written on a photo; nothing where it can't be read, as in browsers. */
export async function readText(photo: string): Promise<string> {
  const lines = await extractTextFromImage(photo).catch(() => []);
  return lines.join('\n');
}
