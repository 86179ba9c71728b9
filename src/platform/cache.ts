import { Directory, File, Paths } from 'expo-file-system';

/** Moves a file to where it stays until the next start, and gives its address there. */
export async function keepForNow(address: string, folder: 'Camera' | 'Receipts'): Promise<string> {
  const file = new File(address);
  const home = new Directory(Paths.cache, folder);
  home.create({ idempotent: true });
  await file.move(home);
  return file.uri;
}

/**
 * Deletes the pictures that were taken, the copies of what was chosen or sent, and receipts. Their screen may need them
 * again as long as it is open, so they stay until the next start.
 */
export async function emptyCache() {
  for (const name of ['Camera', 'ImagePicker', 'DocumentPicker', 'ImageManipulator', 'Uploads', 'Receipts']) {
    const folder = new Directory(Paths.cache, name);
    if (folder.exists) folder.delete();
  }
}
