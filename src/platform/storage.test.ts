import { storage } from './storage';

const mockFiles = new Map<string, Uint8Array>();
const mockKeys = new Map<string, string>();
const mockRefusals: Error[] = [];
let mockRoom = Infinity;

jest.mock('expo-file-system', () => ({
  Paths: { document: 'documents' },
  File: class {
    readonly path: string;
    constructor(...parts: string[]) {
      this.path = parts.join('/');
    }
    get exists() {
      return mockFiles.has(this.path);
    }
    bytes = async () => mockFiles.get(this.path);
    delete = () => mockFiles.delete(this.path);
    write(content: Uint8Array) {
      mockFiles.set(this.path, content);
      if (mockFiles.size > mockRoom) throw new Error('no space left');
    }
    async move({ path }: { path: string }) {
      const content = mockFiles.get(this.path);
      if (!content) throw new Error('no such file');
      mockFiles.set(path, content);
      mockFiles.delete(this.path);
    }
  },
}));
jest.mock('expo-crypto', () => {
  // Turns the bits over, and takes longer for a longer text.
  const turned = async (bytes: Uint8Array) => {
    await new Promise((resolve) => setTimeout(resolve, bytes.length));
    return bytes.map((byte) => ~byte);
  };
  const key = { encoded: async () => 'key' };
  return {
    AESEncryptionKey: { generate: async () => key, import: async () => key },
    AESSealedData: {
      fromCombined(bytes: Uint8Array) {
        if (bytes.length === 0) throw new Error('nothing sealed');
        return bytes;
      },
    },
    aesEncryptAsync: async (bytes: Uint8Array) => ({ combined: () => turned(bytes) }),
    aesDecryptAsync: turned,
  };
});
jest.mock('expo-secure-store', () => ({
  async getItemAsync(name: string) {
    const refusal = mockRefusals.pop();
    if (refusal) throw refusal;
    return mockKeys.get(name) ?? null;
  },
  setItemAsync: async (name: string, value: string) => mockKeys.set(name, value),
}));

it('keeps the text while the phone refuses the key, and sets aside only what the key does not open', async () => {
  mockFiles.set('documents/state', new Uint8Array([~65]));
  mockRefusals.push(new Error('locked'));
  await expect(storage.read('state')).rejects.toThrow('locked');
  expect(await storage.read('state')).toBe('A');

  mockFiles.set('documents/state', new Uint8Array());
  expect(await storage.read('state')).toBeUndefined();
  expect([...mockFiles.keys()]).toEqual(['documents/state.unreadable']);
  mockFiles.clear();
});

it('keeps the last text, however long an earlier one takes, and nothing of it in clear', async () => {
  await Promise.all([storage.write('state', `long ${'x'.repeat(50)}`), storage.write('state', 'last')]);
  expect(await storage.read('state')).toBe('last');
  expect([...mockFiles.keys()]).toEqual(['documents/state']);
  expect(new TextDecoder().decode(mockFiles.get('documents/state'))).not.toContain('last');
});

it('keeps no old text that finds no room beside the new one', async () => {
  await storage.write('state', 'signed in');
  mockRoom = 1;
  await storage.write('state', 'signed out');
  expect(await storage.read('state')).toBe('signed out');
  mockRoom = 0;
  await expect(storage.write('state', 'later')).rejects.toThrow('no space left');
  expect(await storage.read('state')).not.toBe('signed out');
  mockRoom = Infinity;
});

it('finds the text of a write that was cut off while it took the place of the old one', async () => {
  await storage.write('state', 'new');
  mockFiles.set('documents/state.new', mockFiles.get('documents/state') ?? new Uint8Array());
  mockFiles.delete('documents/state');
  expect(await storage.read('state')).toBe('new');
});
