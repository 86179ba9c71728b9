import { emptyCache } from './cache';
import { withPictureFile } from './pictureFile';

const mockFiles = new Set<string>();

jest.mock('expo-crypto', () => ({ randomUUID: () => 'folder' }));
jest.mock('expo-file-system', () => {
  class Entry {
    path: string;
    constructor(...parts: (string | Entry)[]) {
      this.path = parts.map((part) => (part instanceof Entry ? part.path : part)).join('/');
    }
    get exists() {
      return [...mockFiles].some((file) => file.startsWith(this.path));
    }
    create() {}
    delete() {
      for (const file of mockFiles) if (file.startsWith(this.path)) mockFiles.delete(file);
    }
    async move({ path }: Entry) {
      mockFiles.delete(this.path);
      mockFiles.add(path);
      this.path = path;
    }
  }
  return { Paths: { cache: 'cache' }, File: Entry, Directory: Entry };
});

it('lends a picture under its name, and leaves nothing of it, also when the upload fails', async () => {
  for (const answer of [async () => 'stored', () => Promise.reject(new Error('offline'))]) {
    mockFiles.add('cache/copy.jpg').add('gallery/original.jpg');
    const send = jest.fn(() => {
      expect([...mockFiles]).toContain('cache/Uploads/folder/Slip.png');
      return answer();
    });
    await withPictureFile('cache/copy.jpg', 'Slip.png', send).catch(() => {});
    expect(send).toHaveBeenCalled();
    expect([...mockFiles]).toEqual(['gallery/original.jpg']);
  }
});

it('leaves nothing to the next start of an upload that was cut off', async () => {
  mockFiles.add('cache/ImageManipulator/copy.jpg');
  withPictureFile('cache/ImageManipulator/copy.jpg', 'Slip.png', () => new Promise(() => {}));
  await Promise.resolve();
  expect([...mockFiles]).toContain('cache/Uploads/folder/Slip.png');
  await emptyCache();
  expect([...mockFiles]).toEqual(['gallery/original.jpg']);
});
