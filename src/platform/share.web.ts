import { saveToGallery } from './gallery';
import type { ShareTexts } from './share';

/** Browsers that can't share files keep the picture instead. */
export async function sharePicture(picture: string, { title, message }: ShareTexts) {
  const content = await (await fetch(picture)).blob();
  const files = [new File([content], 'receipt.png', { type: content.type })];
  if (!navigator.canShare?.({ files })) return saveToGallery(picture);
  try {
    await navigator.share({ files, title, text: message });
  } catch (error) {
    const isClosed = error instanceof DOMException && error.name === 'AbortError';
    if (!isClosed) throw error;
  }
}
