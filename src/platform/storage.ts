import { aesDecryptAsync, aesEncryptAsync, AESEncryptionKey, AESSealedData } from 'expo-crypto';
import { File, Paths } from 'expo-file-system';
import * as SecureStore from 'expo-secure-store';

/**
 * Texts that outlive the process, encrypted. A file holds the text, since the phone's key-value stores limit
 * the size of an entry; the phone's keystore holds the key.
 */
export const storage = {
  async read(name: string): Promise<string | undefined> {
    const file = fileOf(name);
    if (!file.exists) return undefined;
    const sealed = AESSealedData.fromCombined(await file.bytes());
    return new TextDecoder().decode(await aesDecryptAsync(sealed, await encryptionKey()));
  },

  async write(name: string, text: string) {
    const sealed = await aesEncryptAsync(new TextEncoder().encode(text), await encryptionKey());
    // The old text stays whole until the new one is: a write can be cut off at any time.
    const fresh = fileOf(`${name}.new`);
    fresh.write(await sealed.combined());
    await fresh.move(fileOf(name), { overwrite: true });
  },

  /** Keeps an unreadable text for support, out of the way of the next one. */
  async setAside(name: string) {
    const file = fileOf(name);
    if (file.exists) await file.move(fileOf(`${name}.unreadable`), { overwrite: true });
  },
};

const fileOf = (name: string) => new File(Paths.document, name);

const keyName = 'velmora-storage-key';
let key: Promise<AESEncryptionKey> | undefined;

function encryptionKey() {
  key ??= loadKey();
  return key;
}

async function loadKey() {
  const stored = await SecureStore.getItemAsync(keyName);
  if (stored) return AESEncryptionKey.import(stored, 'base64');
  const fresh = await AESEncryptionKey.generate();
  await SecureStore.setItemAsync(keyName, await fresh.encoded('base64'));
  return fresh;
}
