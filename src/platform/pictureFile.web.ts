export async function withPictureFile<Result>(
  picture: string,
  name: string,
  send: (file: Blob) => Promise<Result>,
): Promise<Result> {
  const content = await (await fetch(picture)).blob();
  return send(new File([content], name, { type: 'image/png' }));
}
