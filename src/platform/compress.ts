/** Writes a photo anew at half the quality, which sends much faster and can still be read. */
export async function compress(picture: string): Promise<string> {
  const { ImageManipulator } = await import('expo-image-manipulator');
  const image = await ImageManipulator.manipulate(picture).renderAsync();
  return (await image.saveAsync({ compress: 0.5 })).uri;
}
