const mockFiles = new Map<string, Uint8Array>();
/** The phone's keys by their places, and the places that it refuses. */
const mockKeys = new Map<string, string>();
const mockRefused = new Set<string>();
/** The places whose keys no backup takes along. */
const mockBound = new Set<string>();
let mockSystem = 'ios';
let mockMade = 0;

interface MockKey {
  number: number;
  encoded: () => Promise<string>;
}

interface Place {
  keychainService: string;
  keychainAccessible?: string;
}

jest.mock('react-native/Libraries/Utilities/Platform', () => ({
  __esModule: true,
  default: { ...jest.requireActual('react-native/Libraries/Utilities/Platform').default, OS: mockSystem },
}));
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
    write = (content: Uint8Array) => mockFiles.set(this.path, content);
    async move({ path }: { path: string }) {
      const content = mockFiles.get(this.path);
      if (!content) throw new Error('no such file');
      mockFiles.set(path, content);
      mockFiles.delete(this.path);
    }
  },
}));
jest.mock('expo-crypto', () => {
  // Turns the bits over, behind the key's number, and takes longer for a longer text.
  const turned = async (bytes: Uint8Array) => {
    await new Promise((resolve) => setTimeout(resolve, bytes.length));
    return bytes.map((byte) => ~byte);
  };
  const keyOf = (number: number): MockKey => ({ number, encoded: async () => String(number) });
  return {
    AESEncryptionKey: {
      generate: async () => keyOf(++mockMade),
      import: async (text: string) => keyOf(+text),
    },
    AESSealedData: { fromCombined: (bytes: Uint8Array) => bytes },
    aesEncryptAsync: async (bytes: Uint8Array, { number }: MockKey) => ({
      combined: async () => new Uint8Array([number, ...(await turned(bytes))]),
    }),
    async aesDecryptAsync([number, ...bytes]: Uint8Array, key: MockKey) {
      if (number !== key.number) throw new Error('another key');
      return turned(new Uint8Array(bytes));
    },
  };
});
jest.mock('expo-secure-store', () => {
  const open = (place: string) => {
    if (mockRefused.has(place)) throw new Error('Invalid key blob');
  };
  return {
    WHEN_UNLOCKED_THIS_DEVICE_ONLY: 'bound',
    async getItemAsync(_: string, { keychainService }: Place) {
      if (mockKeys.has(keychainService)) open(keychainService);
      return mockKeys.get(keychainService) ?? null;
    },
    async setItemAsync(_: string, value: string, { keychainService, keychainAccessible }: Place) {
      open(keychainService);
      mockKeys.set(keychainService, value);
      if (keychainAccessible === 'bound') mockBound.add(keychainService);
    },
  };
});

/** The storage as the app's next start finds it. */
function started(system = 'ios') {
  mockSystem = system;
  const modules: (typeof import('./storage'))[] = [];
  jest.isolateModules(() => modules.push(jest.requireActual('./storage')));
  return modules[0]!.storage;
}

/** What comes of a step after all patience. */
async function inTheEnd<Result>(step: Promise<Result>) {
  const end = step.catch(({ message }: Error) => message);
  await jest.advanceTimersByTimeAsync(20_000);
  return end;
}

beforeEach(() => {
  jest.useFakeTimers();
  for (const kept of [mockFiles, mockKeys, mockRefused, mockBound]) kept.clear();
});
afterEach(() => jest.useRealTimers());

it('waits for a key that is refused for a moment, and leaves an iPhone that stays locked as it is', async () => {
  await inTheEnd(started().write('state', 'A'));
  mockRefused.add('app');
  const next = started();
  const read = next.read('state');
  await jest.advanceTimersByTimeAsync(1000);
  mockRefused.clear();
  expect(await inTheEnd(read)).toBe('A');

  mockRefused.add('app');
  expect(await inTheEnd(started().read('state'))).toBe('Invalid key blob');
  mockRefused.clear();
  expect(await inTheEnd(started().read('state'))).toBe('A');
});

it('saves again, under a new key, after Android has lost one for good', async () => {
  await inTheEnd(started('android').write('state', 'A'));
  for (const lost of ['key_v1', 'velmora-2']) {
    mockRefused.add(lost);
    const next = started('android');
    expect(await inTheEnd(next.read('state'))).toBeUndefined();
    await inTheEnd(next.write('state', `after ${lost}`));
    expect(await inTheEnd(started('android').read('state'))).toBe(`after ${lost}`);
  }
  expect([...mockFiles.keys()]).toEqual(['documents/state.unreadable', 'documents/state']);
});

it('keeps the last text, however long an earlier one takes, and nothing of it in clear', async () => {
  const storage = started();
  await inTheEnd(
    Promise.all([storage.write('state', `long ${'x'.repeat(50)}`), storage.write('state', 'last')]),
  );
  expect(await inTheEnd(storage.read('state'))).toBe('last');
  expect([...mockFiles.keys()]).toEqual(['documents/state']);
  expect(new TextDecoder().decode(mockFiles.get('documents/state'))).not.toContain('last');
});

it('tells nothing to another phone on which a backup of this one is restored', async () => {
  await inTheEnd(started().write('state', 'A'));
  mockBound.forEach((place) => mockKeys.delete(place));
  expect(await inTheEnd(started().read('state'))).toBeUndefined();
});

it('finds the text of a write that was cut off while it took the place of the old one', async () => {
  const storage = started();
  await inTheEnd(storage.write('state', 'new'));
  mockFiles.set('documents/state.new', mockFiles.get('documents/state') ?? new Uint8Array());
  mockFiles.delete('documents/state');
  expect(await inTheEnd(storage.read('state'))).toBe('new');
});
