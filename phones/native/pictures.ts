import { Buffer } from 'node:buffer';
import { randomUUID } from 'node:crypto';
import { copyFileSync, existsSync } from 'node:fs';
import { basename, join } from 'node:path';
import { fileURLToPath } from 'node:url';

import { cacheFile, contentOf } from './files';
import { folderOf, isIphone } from './settings';
import { SharedObject } from './shared';

let answerGallery: ((picture?: string) => void) | undefined;

/** Takes the picture of this name in the gallery, once that is open, or closes it. */
export function chooseInGallery(picture?: string) {
  answerGallery?.(picture);
  answerGallery = undefined;
}
export const isGalleryOpen = () => answerGallery !== undefined;

// The smallest picture that a decoder takes, as JPEG.
export const jpeg = Buffer.from(
  '/9j/4AAQSkZJRgABAQEASABIAAD/2wBDAP//////////////////////////////////////////////////////////////////' +
    '////////////////////wgALCAABAAEBAREA/8QAFBABAAAAAAAAAAAAAAAAAAAAAP/aAAgBAQABPxA=',
  'base64',
);

/**
 * Both systems copy a photo into the cache as a JPEG. Android tells the name and type of the original (MediaHandler.kt),
 * an iPhone those of the copy (MediaHandler.swift).
 */
function copyOf(name: string) {
  const ending = isIphone ? 'jpg' : 'jpeg';
  const uri = cacheFile('ImagePicker', `${randomUUID()}.${ending}`, jpeg);
  const told = isIphone
    ? { fileName: name.replace(/\w+$/, ending), mimeType: 'image/jpeg' }
    : { fileName: name, mimeType: `image/${name.split('.').pop()?.toLowerCase()}` };
  return { type: 'image', uri, width: 1200, height: 1600, fileSize: jpeg.length, ...told };
}

export const ExponentImagePicker = {
  async launchImageLibraryAsync() {
    const picture = await new Promise<string | undefined>((resolve) => (answerGallery = resolve));
    return picture ? { canceled: false, assets: [copyOf(picture)] } : { canceled: true, assets: null };
  },
};

export const ExpoImageManipulator = {
  manipulate: (picture: string) => ({
    async renderAsync() {
      const content = contentOf(picture);
      if (!content.length) throw new Error(`Could not load the image ${picture}`);
      return {
        saveAsync: async () => ({ uri: cacheFile('ImageManipulator', `${randomUUID()}.jpg`, content) }),
        release() {},
      };
    },
    release() {},
  }),
};

/** What the member has answered when asked for a permission, by its name. Nobody is asked twice on an iPhone. */
const answers: Record<string, boolean> = {};
export const allow = (permission: string, isAllowed: boolean) => {
  answers[permission] = isAllowed;
};

export function permission(name: string) {
  const isGiven = answers[name] ?? true;
  const status = isGiven ? 'granted' : 'denied';
  return { status, granted: isGiven, canAskAgain: isGiven || !isIphone, expires: 'never' };
}

export const ExpoCamera = {
  requestCameraPermissionsAsync: async () => permission('camera'),
  getCameraPermissionsAsync: async () => permission('camera'),
};

/** The camera's view, whose functions the script calls on the view itself. */
export const cameraView = {
  takePicture: async () => ({
    uri: cacheFile('Camera', `${randomUUID()}.jpg`, jpeg),
    width: 1200,
    height: 1600,
    format: 'jpg',
  }),
};

let written: string[] = [];
/** What stands on the next pictures whose text is read. */
export const write = (lines: string[]) => {
  written = lines;
};

export const ExpoTextExtractor = {
  isSupported: true,
  async extractTextFromImage(path: string) {
    if (!existsSync(path)) throw new Error('File not found');
    return written;
  },
};

/** Adds what is there; a path must not lack its `file://` on Android (AssetModernFactory.kt). */
class Asset extends SharedObject {
  static async create(picture: string) {
    const path = picture.startsWith('file:') ? fileURLToPath(picture) : picture;
    copyFileSync(path, join(folderOf('gallery'), basename(path)));
    return new Asset();
  }
}

export const ExpoMediaLibraryNext = { Asset, requestPermissionsAsync: async () => permission('photos') };

export const RNViewShot = {
  /** An iPhone gives a path, Android an address. */
  async captureRef(_view: unknown, { fileName = 'ReactNative' }: { fileName?: string }) {
    const address = cacheFile('', `${fileName}${randomUUID().slice(0, 8)}.png`, jpeg);
    return isIphone ? fileURLToPath(address) : address;
  },
  releaseCapture() {},
};
