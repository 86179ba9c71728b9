/**
 * Writes a photo anew at half the quality, which sends much faster and can still be read. A browser that has lost the
 * connection can't load what does so: then the photo stays as it is, and sending it tells what is wrong.
 */
export async function compress(picture: string): Promise<string> {
  const tool = await import('expo-image-manipulator').catch(() => undefined);
  if (!tool) return picture;
  const image = await tool.ImageManipulator.manipulate(picture).renderAsync();
  return (await image.saveAsync({ compress: 0.5 })).uri;
}
