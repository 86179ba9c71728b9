import { saveToGallery } from './gallery';
import type { ShareTexts } from './share';

/** Browsers that can't share files keep the picture instead. */
export async function sharePicture(picture: string, { name, title, message }: ShareTexts) {
  const content = await (await fetch(picture)).blob();
  const files = [new File([content], `${name}.png`, { type: content.type })];
  if (!navigator.canShare?.({ files })) return saveToGallery(picture, name);
  try {
    await navigator.share({ files, title, text: message });
  } catch (error) {
    const isClosed = error instanceof DOMException && error.name === 'AbortError';
    if (!isClosed) throw error;
  }
}
