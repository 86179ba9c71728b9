import { aesDecryptAsync, aesEncryptAsync, AESEncryptionKey, AESSealedData } from 'expo-crypto';
import { File, Paths } from 'expo-file-system';
import * as SecureStore from 'expo-secure-store';
import { Platform } from 'react-native';

import { once } from '../once';
import { patiently } from '../patiently';

let lastWrite = Promise.resolve();

/**
 * Texts that outlive the process, encrypted. A file holds the text, since the phone's key-value stores limit
 * the size of an entry; the phone's keystore holds the key.
 */
export const storage = {
  /** how many characters one text may have */
  room: Infinity,
  /** whether others than the member can read it */
  isShared: false,

  /** Fails only while the phone refuses the key. A text that can't be read with it is set aside. */
  async read(name: string): Promise<string | undefined> {
    const file = storedFile(name);
    if (!file) return undefined;
    const key = await encryptionKey();
    try {
      const sealed = AESSealedData.fromCombined(await file.bytes());
      return new TextDecoder().decode(await aesDecryptAsync(sealed, key));
    } catch {
      await storage.setAside(name);
      return undefined;
    }
  },

  /** Writes in the order of the calls, however long each takes: the last text stays. */
  write(name: string, text: string): Promise<void> {
    const written = lastWrite.then(() => replace(name, text));
    lastWrite = written.catch(() => {});
    return written;
  },

  /** Keeps an unusable text for support, out of the way of the next one. */
  async setAside(name: string) {
    await storedFile(name)?.move(fileOf(`${name}.unreadable`), { overwrite: true });
  },
};

/** The old text stays whole until the new one is: a write can be cut off at any time. */
async function replace(name: string, text: string) {
  const sealed = await aesEncryptAsync(new TextEncoder().encode(text), await encryptionKey());
  const bytes = await sealed.combined();
  const fresh = freshOf(name);
  const write = async () => {
    fresh.write(bytes);
    await fresh.move(fileOf(name), { overwrite: true });
  };
  try {
    await write();
  } catch {
    // No room. The old text must not outlive this one: whoever it is about may have left.
    for (const file of [fileOf(name), fresh]) if (file.exists) file.delete();
    await write();
  }
}

const fileOf = (name: string) => new File(Paths.document, name);
const freshOf = (name: string) => fileOf(`${name}.new`);

/** A phone deletes a file before it puts another in its place: cut off in between, only the fresh one is left. */
const storedFile = (name: string) => [fileOf(name), freshOf(name)].find(({ exists }) => exists);

const keyName = 'velmora-storage-key';

/**
 * Android loses some keys for good ("Invalid key blob"), and takes no other in the same place: the next gets a new one.
 * What the lost key has sealed stays closed. The first place is the library's own.
 */
const places = Platform.OS === 'android' ? ['key_v1', 'velmora-2', 'velmora-3', 'velmora-4'] : ['app'];

const encryptionKey = once(async () => {
  const taken = await Promise.all(places.map(isTaken));
  const [newest = '', next] = places.slice(Math.max(0, taken.lastIndexOf(true)));
  try {
    // A phone may refuse its key for a moment, as right after a restart.
    return await patiently(() => keyIn(newest), 500);
  } catch (refusal) {
    if (!next) throw refusal;
    return freshKey(next);
  }
});

const storedIn = (keychainService: string) => SecureStore.getItemAsync(keyName, { keychainService });

/** A place that holds none never refuses. */
const isTaken = (place: string) =>
  storedIn(place).then(
    (stored) => stored !== null,
    () => true,
  );

async function keyIn(place: string) {
  const stored = await storedIn(place);
  return stored ? AESEncryptionKey.import(stored, 'base64') : freshKey(place);
}

async function freshKey(keychainService: string) {
  const fresh = await AESEncryptionKey.generate();
  await SecureStore.setItemAsync(keyName, await fresh.encoded('base64'), {
    keychainService,
    // Else a backup would carry the key, and with it the session, to any phone that it is restored on.
    keychainAccessible: SecureStore.WHEN_UNLOCKED_THIS_DEVICE_ONLY,
  });
  return fresh;
}
