import { randomUUID } from 'expo-crypto';
import { Directory, File, Paths } from 'expo-file-system';

/**
 * Lends a copy that the app has made of a picture as a file that a form can carry, under a name of its own.
 * However that ends, the copy is deleted.
 */
export async function withPictureFile<Result>(
  copy: string,
  name: string,
  send: (file: Blob) => Promise<Result>,
): Promise<Result> {
  const file = new File(copy);
  // A folder of its own, since uploads that run together may bear the same name.
  const folder = new Directory(Paths.cache, 'Uploads', randomUUID());
  try {
    folder.create({ intermediates: true });
    await file.move(new File(folder, name));
    return await send(file);
  } finally {
    for (const rest of [file, folder]) if (rest.exists) rest.delete();
  }
}
