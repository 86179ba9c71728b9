export async function pictureFile(picture: string, name: string): Promise<Blob> {
  const content = await (await fetch(picture)).blob();
  return new File([content], name, { type: 'image/png' });
}
