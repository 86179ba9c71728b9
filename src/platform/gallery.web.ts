/** A browser has no gallery: it keeps the picture as a file. */
export async function saveToGallery(picture: string, name: string) {
  const link = document.createElement('a');
  link.href = picture;
  link.download = `${name}.png`;
  link.click();
}
