import { randomUUID } from 'node:crypto';
import { setTimeout as pause } from 'node:timers/promises';
import { fileURLToPath } from 'node:url';

import { cacheFile } from './files';
import { jpeg } from './pictures';
import { standIn, type Members } from './standIn';

interface Bounds {
  x: number;
  y: number;
  width: number;
  height: number;
}

type Listener = () => void;

let tellFaces: ((faces: { bounds: Bounds }[]) => void) | undefined;

/** Somebody stands before the front camera for a time, in milliseconds; it tells so some ten times a second. */
export async function face(bounds: Bounds, time: number) {
  for (let passed = 0; passed < time; passed += 100) {
    tellFaces?.([{ bounds }]);
    await pause(100);
  }
}

/** how often the camera was set up: a capture that is under way then fails */
let configured = 0;

function session() {
  const started = new Set<Listener>();
  let isRunning = false;
  return standIn(
    {
      async configure(connections: unknown[]) {
        configured += connections.length;
        return connections.map(() => standIn());
      },
      async start() {
        if (!isRunning) started.forEach((tell) => tell());
        isRunning = true;
      },
      async stop() {
        isRunning = false;
      },
      addOnStartedListener(listener: Listener) {
        started.add(listener);
        return { remove: () => started.delete(listener) };
      },
    },
    () => () => ({ remove() {} }),
  );
}

const photos = () =>
  standIn({
    async capturePhotoToFile() {
      const before = configured;
      await pause(300);
      if (configured !== before) throw new Error('Camera is closed');
      const address = cacheFile('VisionCamera', `${randomUUID()}.jpg`, jpeg);
      return { filePath: fileURLToPath(address) };
    },
  });

const factories: Record<string, Members> = {
  CameraFactory: {
    createCameraSession: async () => session(),
    createDeviceFactory: async () => ({
      getDefaultCamera: () => ({ id: 'front' }),
      cameraDevices: [],
      addOnCameraDevicesChangedListener: () => ({ remove() {} }),
    }),
    createPhotoOutput: photos,
    createPreviewOutput: () => standIn(),
    createOrientationManager: () => standIn({ currentOrientation: 'up' }),
    cameraPermissionStatus: 'authorized',
  },
  FaceDetectorFactory: {
    createFaceDetectorOutput({ onFacesDetected }: { onFacesDetected: typeof tellFaces }) {
      tellFaces = onFacesDetected;
      return standIn();
    },
  },
};

/** What Nitro's modules are made with. */
export const NitroModulesProxy = standIn({
  createHybridObject: (name: string) => standIn({ ...factories[name] }),
  version: '0.37.2',
});

/** What the camera's preview hands to the script once it is drawn. */
export const preview = standIn({
  convertCameraPointToViewPoint: (point: object) => point,
});
