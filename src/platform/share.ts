import { shareAsync } from 'expo-sharing';

export interface ShareTexts {
  /** of the file, where the browser makes one */
  name: string;
  title: string;
  /** goes along where the system takes a text with a picture */
  message: string;
}

/**
 * Hands a picture to the system's share sheet, without the words: chats on iPhones would take those in its place. Closing
 * the sheet is no failure.
 */
export async function sharePicture(picture: string, { title }: ShareTexts) {
  await shareAsync(picture, { dialogTitle: title, mimeType: 'image/png', UTI: 'public.png' });
}
