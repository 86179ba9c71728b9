/** A browser has no gallery: it keeps the picture as a file. */
export async function saveToGallery(picture: string) {
  const link = document.createElement('a');
  link.href = picture;
  link.download = 'receipt.png';
  link.click();
}
