import { randomUUID } from 'expo-crypto';
import { Directory, File, Paths } from 'expo-file-system';

/** Gives the picture at an address as a file that a form can carry, under a name of its own. */
export async function pictureFile(picture: string, name: string): Promise<Blob> {
  const file = new File(picture);
  // A folder of its own, since uploads that run together may bear the same name.
  const folder = new Directory(Paths.cache, randomUUID());
  folder.create();
  await file.move(new File(folder, name));
  return file;
}
